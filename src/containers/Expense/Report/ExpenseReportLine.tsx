import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { ExpenseType } from '@vorund/korvo-exp-model/lib/records/expenseType';
import { isOn } from '../../../components/form/flags';
import { Loaded } from '../../../components/list/Loaded';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { readPropertyColumns } from '../Attribution/companyRules';
import { AllowanceForm } from './AllowanceForm';
import { ClaimedLine } from './ClaimedLine';
import { lineAudit } from './useReportLine';

async function readRules() {
  const [types, columns] = await Promise.all([
    readList<ExpenseType>({
      action: exp.expenseSetupExpTypeListGet(),
      audit: lineAudit(1, '获取费用类型列表', '获取全部费用类型列表'),
    }),
    readPropertyColumns(),
  ]);
  return types && columns && { types, columns };
}

/** One expense of a submitted report. Only its auditor edits allowances. */
export default function ExpenseReportLine({ route }: ScreenProps<'ExpenseReportLine'>) {
  const { review, line } = route.params;
  const isAllowance = !line || isOn(line.detail?.isPerDiem);
  const Form = review?.role === 'auditor' && isAllowance ? AllowanceForm : ClaimedLine;
  return <Loaded load={readRules}>{(rules) => <Form {...route.params} {...rules} />}</Loaded>;
}
