import type { TransId } from '@vorund/korvo-basic-model/lib/records/afRequest';
import type { PayAsk, SalaryProposal } from '@vorund/korvo-payroll-model/lib/records/request';
import type { payrollApi } from '@vorund/korvo-ws-api';
import dayjs from 'dayjs';
import { play } from '../play';
import { APPROVED, DENIED, decide, openStep } from '../world/approvals';
import type { Company } from '../world/company';
import { findDocument } from '../world/documents';
import { sendPayAdvices } from '../world/payAdvice';
import { requestRecord } from './approvals';

const MONTHS_WITH_PAY = 18;

export const pay = play<typeof payrollApi>({
  /** The newest month comes first. */
  payOrgPayMonthListGet: () =>
    Array.from({ length: MONTHS_WITH_PAY }, (_, back) => {
      const month = dayjs().subtract(back, 'month');
      return { id: month.format('YYYYMM'), year: month.year(), seqInYear: month.month() + 1 };
    }),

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
