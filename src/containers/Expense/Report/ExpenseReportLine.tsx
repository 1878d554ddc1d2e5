import { isOn } from '../../../components/form/flags';
import { Loaded } from '../../../components/list/Loaded';
import type { ScreenProps } from '../../../navigation/routes';
import { readRules } from '../companyRules';
import { AllowanceForm } from './AllowanceForm';
import { ClaimedLine } from './ClaimedLine';
import { lineAudit } from './useReportLine';

const load = () => readRules({ told: lineAudit(1, '获取费用类型列表', '获取全部费用类型列表') });

/** One expense of a submitted report. Only its auditor edits allowances. */
export default function ExpenseReportLine({ route }: ScreenProps<'ExpenseReportLine'>) {
  const { review, line } = route.params;
  const isAllowance = !line || isOn(line.detail?.isPerDiem);
  const Form = review?.role === 'auditor' && isAllowance ? AllowanceForm : ClaimedLine;
  return <Loaded load={load}>{(rules) => <Form {...route.params} {...rules} />}</Loaded>;
}
