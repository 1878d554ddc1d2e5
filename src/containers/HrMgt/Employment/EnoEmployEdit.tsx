import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { EnoInstance } from '@vorund/korvo-hr-model/lib/records/eno';
import { idsAlone } from '../../../components/form/choices';
import { flagOf } from '../../../components/form/flags';
import type { FormTable } from '../../../components/form/formTable';
import { withoutZeros } from '../../../components/form/numbers';
import { numbersUpTo } from '../../../components/form/wheelRows';
import { getDate } from '../../../helpers/dates';
import { readRecordSoFar } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { employTypeRows } from '../../../shared/employment/employTypeRows';
import type { RecordEditor } from '../../../shared/records/recordEditor';
import { RecordEditPage } from '../RecordEditPage';
import { faultOfMonths, faultOfSalary } from './probation';

const EARLIEST = '1800-01-01';
const LONGEST = 48;
const NONE = { label: '无', value: 0 };

/** A contract that runs for longer already shows how long. */
const monthsWith = (known: number) => [NONE, ...numbersUpTo(Math.max(LONGEST, known))];

const textOf = (number?: number) => (Number(number) ? String(withoutZeros(number)) : null);

/** The terms as the form holds them: numbers that are typed are texts. */
const formOf = (terms: EnoInstance) => ({
  employDate: getDate(terms.employDate) ?? null,
  employTypeId: terms.employTypeId,
  employTypeName: terms.employTypeName,
  firstEmploymentTypeId: terms.firstEmploymentTypeId,
  firstEmploymentTypeName: terms.firstEmploymentTypeName,
  nonFullTime: flagOf(terms.nonFullTime),
  contractMonthes: terms.contractMonthes || NONE.value,
  contractSalary: textOf(terms.contractSalary),
  probationMonthes: textOf(terms.probationMonthes),
  probationSalary: textOf(terms.probationSalary),
});

type Terms = ReturnType<typeof formOf>;

const table = ({ contractMonthes, contractSalary }: Terms, known: EnoInstance): FormTable<Terms> => [
  { row: 'date', field: 'employDate', title: '入职日期', required: '务必选择日期', minDate: EARLIEST },
  ...employTypeRows,
  { row: 'flag', field: 'nonFullTime', title: '非全日制' },
  { row: 'option', field: 'contractMonthes', title: '合同期限', options: monthsWith(contractMonthes) },
  { row: 'amount', field: 'contractSalary', title: '合同工资', known: textOf(known.contractSalary) },
  {
    row: 'text',
    field: 'probationMonthes',
    title: '试用期月数',
    textInputKeyboardType: 'number-pad',
    check: (months) => faultOfMonths(months, contractMonthes),
  },
  {
    row: 'amount',
    field: 'probationSalary',
    title: '试用期工资',
    known: textOf(known.probationSalary),
    check: (salary) => faultOfSalary(salary, contractSalary),
  },
];

/** What is not filled in is taken away. */
const editor: RecordEditor<EnoInstance, Terms, object> = {
  valuesOf: formOf,
  table,
  recordOf: ({ contractMonthes, contractSalary, probationMonthes, probationSalary, ...terms }) => ({
    ...idsAlone(terms),
    contractMonthes: contractMonthes || null,
    contractSalary: contractSalary || null,
    probationMonthes: probationMonthes || null,
    probationSalary: probationSalary || null,
  }),
};

/** Changes the terms of a person's employment. */
export default function EnoEmployEdit({ route }: ScreenProps<'EnoEmployEdit'>) {
  const { person, enoInstance } = route.params;
  const { id, pid = person?.pid, employOrgId } = enoInstance;
  return (
    <RecordEditPage
      editor={editor}
      record={enoInstance}
      read={() => readRecordSoFar(hr.enoInstanceGet({ pid: person?.pid }))}
      keep={(terms) => hr.enoInstanceUpdate({ instance: { id, pid, employOrgId, ...terms } })}
    />
  );
}
