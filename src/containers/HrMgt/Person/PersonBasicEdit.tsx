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
import { fromList } from '../findAgain';
import { RecordEditPage } from '../RecordEditPage';

const START = '基本信息开始日期';
const END = '基本信息截止日期';

const shown = (title: string, date: string | null) => <FormFieldRow key={title} title={title} value={date} />;

const period =
  (required: boolean) =>
  ({ dateFrom }: PersonBasic): FormTable<BasicValues> => [
    { row: 'date', field: 'dateFrom', title: START, required },
    { ...lastDayFrom(dateFrom), field: 'dateTo', title: END, required },
  ];

const DATES = ['partyDate', 'firstEmpDate', 'militaryRetireDate'] as const;
const PERIOD = ['dateFrom', 'dateTo'] as const;

interface Kind {
  title: string;
  isChange?: boolean;
  /** When the record is in force. */
  dates(values: PersonBasic): FormTable<BasicValues>;
  keep(personBasic: object): EffectAction;
}

const updateHistory = (personBasic: object) => hr.personUpdateHistoryBasic({ personBasic });

const KINDS: Record<'edit' | 'editEnding' | 'change' | 'editBefore' | 'addBefore', Kind> = {
  edit: {
    title: '编辑基本信息',
    dates: ({ dateFrom, dateTo }) => [shown(START, getDate(dateFrom)), shown(END, getDate(dateTo))],
    keep: (personBasic) => hr.personBasicUpdate({ personBasic, ignoreSuspect: 0 }),
  },
  // A last day that is known has to be told again, and can be taken back.
  editEnding: { title: '编辑基本信息', dates: period(false), keep: updateHistory },
  change: {
    title: '变更基本信息',
    isChange: true,
    dates: () => [shown(START, today())],
    keep: (personBasic) => hr.personBasicChange({ personBasic, ignoreSuspect: 0 }),
  },
  // Without its last day, what was before would count as today's.
  editBefore: { title: '编辑以前基本信息', dates: period(true), keep: updateHistory },
  addBefore: {
    title: '添加以前基本信息',
    dates: period(true),
    keep: (personBasic) => hr.personBasicAdd({ personBasic }),
  },
};

/** Corrects the basics of a person, today's or former ones, adds former ones, or begins new ones today. */
export default function PersonBasicEdit({
  route: { params },
}: ScreenProps<'PersonBasicEdit' | 'PersonalBasicChange'>) {
  const { person, personBasic = {} } = params;
  const actionType = params.actionType === 'edit' && personBasic.dateTo ? 'editEnding' : params.actionType;
  const { dates, keep, ...texts } = KINDS[actionType];
  // The service dates a change itself.
  const told = actionType === 'change' ? DATES : [...DATES, ...PERIOD];
  const isNew = actionType === 'addBefore';
  return (
    <RecordEditPage
      {...texts}
      button="保存"
      isQuiet
      record={isNew ? { ...personBasic, dateFrom: undefined, dateTo: undefined } : personBasic}
      read={fromList(hr.personBasicList({ pid: person?.pid }), isNew ? undefined : params.personBasic)}
      editor={{
        ...basicEditor,
        table: (values, known) => [
          ...basicEditor.table(values, known),
          <Divider key="dates" />,
          ...dates(values),
        ],
      }}
      keep={(basic) => {
        const days = Object.fromEntries(told.map((date) => [date, basic[date] || null]));
        return keep({ id: personBasic.id, pid: person?.pid, ...idsAlone(basic), ...days });
      }}
    />
  );
}
