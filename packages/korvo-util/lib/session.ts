import { SESSION_INVALID } from './envelope';
import { words } from './words';

/** The models that an invalid session empties, in order. The others keep their state until the next session begins. */
const CLEARED = words(`
  app approve basic user router im
  addressBook employee eno grade job laborContract org orgtree person personReport pf360d pos system
  afRequest approveFlow expCashAdvance expense expenseSetup expManageReport expReceipt expReport expReportDraft
  expSchedule expTravelApplictaion myCashAdvance myExpApplication myExpReport myExpSchedule myReceipt receiptRecognize
  element myPayroll payAsk payCalendar payOrg payrollReportM paySection paySheet paySheetCache paySheetPeriod
  salaryPlan salaryProposal sys
  auditLog monitor
`);

/** Run on every answer: code "4000" ends the session by emptying the models. */
export function checkSession(code: unknown, put: (action: { type: string }) => void) {
  if (code !== SESSION_INVALID) return;
  console.log('[@vorund/korvo-util/lib/index][checkSession] code is 4000, should exit');
  for (const namespace of CLEARED) put({ type: `${namespace}/clear` });
}
