import type { PastBasic } from '@vorund/korvo-hr-model/lib/records/eno';
import { ScrollView } from 'react-native';
import { getDate } from '../../../helpers/dates';
import { getMoney } from '../../../helpers/money';
import type { ScreenProps } from '../../../navigation/routes';
import type { Field } from '../../../shared/records/FieldRows';
import { RecordView } from '../../../shared/records/RecordView';

const orUnset = (title: string, read: (basic: PastBasic) => string | number | null | undefined) => ({
  title,
  value: (basic: PastBasic) => read(basic) || '未设置',
});

const FIELDS: Field<PastBasic>[] = [
  orUnset('职级', ({ gradeName }) => gradeName),
  orUnset('职阶', ({ step }) => step),
  orUnset('薪酬计划', ({ salaryPlanName }) => salaryPlanName),
  orUnset('雇员类型', ({ employeeTypeName }) => employeeTypeName),
  orUnset('薪制', ({ salaryBaseName }) => salaryBaseName),
  orUnset('薪酬标准', ({ standardSalary }) => standardSalary && `¥${getMoney(standardSalary)}`),
  orUnset('工伤等级', ({ jobInjuryGradeName }) => jobInjuryGradeName),
  orUnset('工伤日期', ({ jobInjuryDate }) => getDate(jobInjuryDate)),
];

/** What somebody's work once was. */
export default ({ route }: ScreenProps<'EnoGeneralHistoryDetail'>) => (
  <ScrollView>
    <RecordView record={route.params.item.basic} groups={[{ fields: FIELDS }]} />
  </ScrollView>
);
