import type { TransId } from '@vorund/korvo-basic-model/lib/records/afRequest';
import type { PaySlip } from '@vorund/korvo-payroll-model/lib/records/myPayroll';
import type { PayAsk, SalaryProposal } from '@vorund/korvo-payroll-model/lib/records/request';
import type { payrollApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { APPROVED, DENIED, decide, openStep } from '../world/approvals';
import type { Company } from '../world/company';
import { findDocument } from '../world/documents';
import { advanceOf, payAdvice, sendPayAdvices } from '../world/payAdvice';
import { isStillToBePaid, payMonths, payRowOf, totalsOf } from '../world/payroll';
import type { Session } from '../world/sessions';
import { requestRecord } from './approvals';

const ADVANCE = '12';

export const pay = play<typeof payrollApi>({
  /** The oldest month comes first. Who has just come has none. */
  myPayrollListGet: (_, { company, me }): PaySlip[] =>
    payMonths(company)
      .filter((month) => payRowOf(company, me, month))
      .map((month) => {
        const { id, year, seqInYear } = month;
        const name = `${year}年${seqInYear}月`;
        return isStillToBePaid(company, month)
          ? { id, subject: `${name}项目奖金`, pabId: ADVANCE }
          : { id, subject: `${name}工资条` };
      })
      .reverse(),
  myPayrollDetailGet({ periodId }, { company, me }) {
    const month = { id: periodId, year: Number(periodId.slice(0, 4)), seqInYear: Number(periodId.slice(4)) };
    return isStillToBePaid(company, month)
      ? advanceOf(company, me, month)
      : payAdvice(company, me, month).advicePage;
  },

  payAskDetailGet({ askId }, session) {
    const { company } = session;
    const ask = payRecord(session, 'PAY_ASK', askId);
    const rows = peopleOn(company, ask).flatMap((employee) => payRowOf(company, employee, ask) ?? []);
    const { grossEarn, netPay } = totalsOf(rows);
    return { ...ask, payEnoCount: rows.length, grossEarnSum: grossEarn, netPaySum: netPay };
  },
  payAskApprove({ askId, ...decision }, session) {
    const { company, me } = session;
    decide(company, me, APPROVED, decision);
    const { request } = findDocument(company, 'PAY_ASK', askId);
    if (openStep(request)) return;
    const ask = payRecord(session, 'PAY_ASK', askId);
    sendPayAdvices(company, ask, peopleOn(company, ask));
  },
  payAskApproveAndForward: ({ forwardUserId, ...decision }, { company, me }) =>
    decide(company, me, APPROVED, { ...decision, forwardTo: forwardUserId }),
  payAskDeny: (decision, { company, me }) => decide(company, me, DENIED, decision),

  salaryProposalDetailGet: ({ proposalId }, session) => payRecord(session, 'SALARY_PROPOSAL', proposalId),
  salaryProposalApprove: (decision, { company, me }) => decide(company, me, APPROVED, decision),
  salaryProposalApproveAndForward: ({ forwardUserId, ...decision }, { company, me }) =>
    decide(company, me, APPROVED, { ...decision, forwardTo: forwardUserId }),
  salaryProposalDeny: (decision, { company, me }) => decide(company, me, DENIED, decision),
});

function payRecord({ company, me }: Session, transId: TransId, id: unknown): PayAsk & SalaryProposal {
  const { content, request } = findDocument(company, transId, id);
  return { ...content, id: request.objectId, request: requestRecord(me)(request) };
}

/** The pay sheet is named after the unit whose people are on it. */
function peopleOn({ orgs, employees }: Company, { paySheetName }: PayAsk) {
  const org = orgs.find(({ name }) => paySheetName === `${name}工资表`);
  return employees.filter(({ orgId }) => orgId === org?.id);
}
