import type { TransId } from '@vorund/korvo-basic-model/lib/records/afRequest';
import type { PaySlip } from '@vorund/korvo-payroll-model/lib/records/myPayroll';
import type { PayAsk, SalaryProposal } from '@vorund/korvo-payroll-model/lib/records/request';
import type { payrollApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { APPROVED, DENIED, decide, openStep } from '../world/approvals';
import type { Company } from '../world/company';
import { findDocument } from '../world/documents';
import { advanceOf, payAdvice, sendPayAdvices } from '../world/payAdvice';
import { MONTHS_WITH_PAY, monthsAgo } from '../world/payroll';
import { requestRecord } from './approvals';

/** This month only an advance has been paid. */
const ADVANCE = '12';

export const pay = play<typeof payrollApi>({
  /** The oldest month comes first. */
  myPayrollListGet: (): PaySlip[] =>
    Array.from({ length: MONTHS_WITH_PAY }, (_, back) => {
      const { id, year, seqInYear } = monthsAgo(back);
      const month = `${year}年${seqInYear}月`;
      return back ? { id, subject: `${month}工资条` } : { id, subject: `${month}项目奖金`, pabId: ADVANCE };
    }).reverse(),
  myPayrollDetailGet({ periodId }, { company, me }) {
    const month = { year: Number(periodId.slice(0, 4)), seqInYear: Number(periodId.slice(4)) };
    return periodId === monthsAgo(0).id
      ? advanceOf(company, me, month)
      : payAdvice(company, me, month).advicePage;
  },

  payAskDetailGet: ({ askId }, { company }) => payRecord(company, 'PAY_ASK', askId),
  payAskApprove({ askId, ...decision }, { company, me }) {
    decide(company, me, APPROVED, decision);
    const { content, request } = findDocument(company, 'PAY_ASK', askId);
    if (!openStep(request)) sendPayAdvices(company, content);
  },
  payAskApproveAndForward: ({ forwardUserId, ...decision }, { company, me }) =>
    decide(company, me, APPROVED, { ...decision, forwardTo: forwardUserId }),
  payAskDeny: (decision, { company, me }) => decide(company, me, DENIED, decision),

  salaryProposalDetailGet: ({ proposalId }, { company }) => payRecord(company, 'SALARY_PROPOSAL', proposalId),
  salaryProposalApprove: (decision, { company, me }) => decide(company, me, APPROVED, decision),
  salaryProposalApproveAndForward: ({ forwardUserId, ...decision }, { company, me }) =>
    decide(company, me, APPROVED, { ...decision, forwardTo: forwardUserId }),
  salaryProposalDeny: (decision, { company, me }) => decide(company, me, DENIED, decision),
});

function payRecord(company: Company, transId: TransId, id: unknown): PayAsk & SalaryProposal {
  const { content, request } = findDocument(company, transId, id);
  return { ...content, id: request.objectId, request: requestRecord(request) };
}
