import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { EnoSalary } from '@vorund/korvo-hr-model/lib/records/salary';
import { type ChosenRow, idsAlone, membersOf } from '../../../components/form/choices';
import { withoutZeros } from '../../../components/form/numbers';
import { numbersUpTo } from '../../../components/form/wheelRows';
import { Divider } from '../../../components/Spacers';
import { isSameId } from '../../../helpers/idString';
import { yuan } from '../../../helpers/money';
import { readList } from '../../../helpers/read';
import { fromDictionary } from '../../../navigation/fromDictionary';
import { pick } from '../../../navigation/pick';
import type { ScreenProps } from '../../../navigation/routes';
import { DatedPage } from '../Dated/DatedPage';
import type { DatedKind } from '../Dated/datedKind';
import { datedScreens } from '../Dated/datedScreens';

/** The ways to say what a salary is, and the member of the record that has it. */
const WAYS = { 年薪额: 'yearSalay', 系数: 'factor', 分数: 'points' } as const;
type Way = keyof typeof WAYS;
const ways = Object.keys(WAYS) as Way[];

const usualBase = { id: '2', name: '一般' };

/** The record as the form holds it, with what was typed for each way. */
interface Ratified extends EnoSalary {
  way?: Way;
  /** Of the grade. */
  maxSteps?: number;
}

/** Those that are not used may be 0. */
const wayOf = (salary: EnoSalary) => ways.find((way) => Number(salary[WAYS[way]])) ?? ways[0];

function amountOf(salary: EnoSalary) {
  const way = wayOf(salary);
  const amount = salary[WAYS[way]];
  return way === '年薪额' && amount != null ? yuan(amount, 'grouped') : amount;
}

function salaryOf(
  { way = ways[0], maxSteps: _, ...values }: Ratified,
  { objectId, salaryPlanId }: Partial<Ratified>,
) {
  const unused = { yearSalay: null, factor: null, points: null };
  const worth = { ...unused, [WAYS[way]]: Number(values[WAYS[way]]) };
  return { ...idsAlone(values), salaryPlanId, objectTypeId: 'eno', objectId, ...worth };
}

/** The picker knows the current grade by its id alone. */
async function pickGrade(value: ChosenRow | null): Promise<ChosenRow | null> {
  const grade = await pick('GradeSelectModal', { title: '选择职级', value: value?.id });
  return grade && !isSameId(grade.id, value?.id) ? grade : value;
}

const salaryKind: DatedKind<Ratified> = {
  nameOf: () => '核定薪酬',
  async read(enoId) {
    const [salaries, grades] = await Promise.all([
      readList<EnoSalary>(hr.hrObjectSalaryListGet({ objectTypeId: 'eno', objectId: enoId })),
      readList(hr.gradeList(), { isQuiet: true }),
    ]);
    const maxStepsOf = ({ gradeId }: EnoSalary) => grades?.find(({ id }) => isSameId(id, gradeId))?.maxSteps;
    return salaries?.map((salary) => ({ ...salary, maxSteps: maxStepsOf(salary) }));
  },
  fieldsOf: (salary) => [
    { title: '职级', value: 'gradeName' },
    { title: '职阶', value: 'step' },
    { title: '薪酬计划', value: 'salaryPlanName' },
    { title: '薪制', value: 'salaryBaseName' },
    { title: `核定${wayOf(salary)}`, value: amountOf },
  ],
  pastTitle: '以前的',
  changeBack: (objectId) => hr.hrObjectSalaryChangeBack({ objectId }),
  editRoute: 'EnoSalaryRatifiedEdit',
  begin(objectId, salary = {}) {
    const way = wayOf(salary);
    const amounts = ways.map((one) => {
      const amount = salary[WAYS[one]] ?? '';
      return [WAYS[one], one === way || Number(amount) ? String(withoutZeros(amount)) : ''];
    });
    return {
      ...salary,
      ...(!salary.salaryBaseId && membersOf('salaryBase', usualBase)),
      objectId,
      way,
      ...Object.fromEntries(amounts),
    };
  },
  table: (_, known, { way = ways[0], maxSteps, step }) => [
    {
      row: 'named',
      field: 'grade',
      title: '职级',
      pick: pickGrade,
      changes: (grade: (ChosenRow & { maxSteps?: number }) | null) => ({
        ...membersOf('grade', grade),
        step: known.step && isSameId(grade?.id, known.gradeId) ? known.step : 1,
        maxSteps: grade?.maxSteps,
      }),
    },
    { row: 'option', field: 'step', title: '职阶', options: numbersUpTo(maxSteps ?? step ?? 1) },
    { row: 'named', field: 'salaryBase', title: '薪制', pick: fromDictionary('dic_salary_base', '薪制') },
    <Divider key="amount" />,
    {
      row: 'option',
      field: 'way',
      title: '核定',
      options: ways.map((value) => ({ label: value, value })),
    },
    way === '年薪额'
      ? {
          row: 'amount',
          field: 'yearSalay',
          title: `核定${way}`,
          required: true,
          min: 0,
          known: known.yearSalay,
        }
      : {
          row: 'text',
          field: WAYS[way],
          title: `核定${way}`,
          required: true,
          textInputKeyboardType: 'decimal-pad',
          check: (amount?: string | number) => (amount && !(Number(amount) >= 0) ? '请输入数字' : undefined),
        },
  ],
  send: {
    ADD: (values, record) => hr.hrObjectSalaryAdd({ salary: salaryOf(values, record) }),
    EDIT: (values, record) => {
      const { id, dateFrom, dateTo } = record;
      return hr.hrObjectSalaryUpdate({ salary: { ...salaryOf(values, record), id, dateFrom, dateTo } });
    },
    CHANGE: (values, record) =>
      hr.hrObjectSalaryChange({ salary: { ...salaryOf(values, record), id: record.id } }),
  },
};

/** What somebody's work is worth, today and before. */
export const detail = ({ route }: ScreenProps<'EnoSalaryRatified'>) => (
  <DatedPage kind={salaryKind} id={route.params.eno?.id} />
);

export const { edit } = datedScreens(salaryKind);
