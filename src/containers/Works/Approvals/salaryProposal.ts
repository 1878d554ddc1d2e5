import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { SalaryProposal } from '@vorund/korvo-payroll-model/lib/records/request';
import type { Id } from '@vorund/korvo-util';
import type { ReadRow } from '../../../components/form/ReadRows';
import { getDate } from '../../../helpers/dates';
import { readRecord } from '../../../helpers/read';

export const readSalaryProposal = (proposalId: Id) =>
  readRecord({
    action: payroll.salaryProposalDetailGet({ proposalId }),
  });

export const salaryProposalRows = ({ name, reasonName, dateFrom, dateTo }: SalaryProposal): ReadRow[] => [
  ['薪金变更员工', name],
  ['薪金变更原因', reasonName],
  ['建议薪金开始日期', getDate(dateFrom) ?? '未填写'],
  ['建议薪金截止日期', getDate(dateTo) ?? '未填写'],
];
