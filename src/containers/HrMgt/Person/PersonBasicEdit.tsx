import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { PersonBasic } from '@vorund/korvo-hr-model/lib/records/person';
import type { EffectAction } from '@vorund/korvo-util';
import { idsAlone } from '../../../components/form/choices';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import type { FormTable } from '../../../components/form/formTable';
import { lastDayFrom } from '../../../components/form/period';
import { Divider } from '../../../components/Spacers';
import { getDate, today } from '../../../helpers/dates';
import type { ScreenProps } from '../../../navigation/routes';
import { type BasicValues, basicEditor } from '../../../shared/person/basicEditor';
import { RecordEditPage } from '../RecordEditPage';
import { fromList } from '../useCurrentRecord';

const START = '基本信息开始日期';
const END = '基本信息截止日期';

const shown = (title: string, date: string | null) => <FormFieldRow key={title} title={title} value={date} />;

const period = ({ dateFrom }: PersonBasic): FormTable<BasicValues> => [
  { row: 'date', field: 'dateFrom', title: START },
  { ...lastDayFrom(dateFrom), field: 'dateTo', title: END },
];

const DATES = ['partyDate', 'firstEmpDate', 'militaryRetireDate'] as const;
const PERIOD = ['dateFrom', 'dateTo'] as const;

interface Kind {
  title: string;
  busy?: string;
  /** When the record is in force. */
  dates(values: PersonBasic): FormTable<BasicValues>;
  keep(personBasic: object): EffectAction;
}

const KINDS: Record<'edit' | 'change' | 'editBefore' | 'addBefore', Kind> = {
  edit: {
    title: '编辑基本信息',
    dates: ({ dateFrom, dateTo }) => [shown(START, getDate(dateFrom)), shown(END, getDate(dateTo))],
    keep: (personBasic) => hr.personBasicUpdate({ personBasic, ignoreSuspect: 0 }),
  },
  change: {
    title: '变更基本信息',
    busy: '正在变更',
    dates: () => [shown(START, today())],
    keep: (personBasic) => hr.personBasicChange({ personBasic, ignoreSuspect: 0 }),
  },
  editBefore: {
    title: '编辑以前基本信息',
    dates: period,
    keep: (personBasic) => hr.personUpdateHistoryBasic({ personBasic }),
  },
  addBefore: {
    title: '添加以前基本信息',
    dates: period,
    keep: (personBasic) => hr.personBasicAdd({ personBasic }),
  },
};

/** Corrects the basics of a person, today's or former ones, adds former ones, or begins new ones today. */
export default function PersonBasicEdit({
  route: { params },
}: ScreenProps<'PersonBasicEdit' | 'PersonalBasicChange'>) {
  const { person, personBasic = {} } = params;
  // A last day that is known has to be told again.
  const actionType = params.actionType === 'edit' && personBasic.dateTo ? 'editBefore' : params.actionType;
  const { dates, keep, ...texts } = KINDS[actionType];
  // The service dates a change itself.
  const told = actionType === 'change' ? DATES : [...DATES, ...PERIOD];
  const known = actionType === 'addBefore' || personBasic.id == null ? undefined : personBasic;
  const record =
    actionType === 'addBefore' ? { ...personBasic, dateFrom: undefined, dateTo: undefined } : personBasic;
  return (
    <RecordEditPage
      {...texts}
      button="保存"
      isQuiet
      record={record}
      read={fromList(hr.personBasicList({ pid: person?.pid }), known)}
      editor={{
        ...basicEditor,
        table: (values, known) => [
          ...basicEditor.table(values, known),
          <Divider key="dates" />,
          ...dates(values),
        ],
      }}
      keep={(basic) => {
        const days = Object.fromEntries(told.map((date) => [date, basic[date] ?? null]));
        return keep({ id: personBasic.id, pid: person?.pid, ...idsAlone(basic), ...days });
      }}
    />
  );
}
