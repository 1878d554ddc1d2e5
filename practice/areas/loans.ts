import type { CashAdvance, LoanFlow } from '@vorund/korvo-exp-model/lib/records/application';
import type { expApi } from '@vorund/korvo-ws-api';
import dayjs from 'dayjs';
import { play } from '../play';
import { Refusal } from '../refusal';
import { isGranted } from '../world/approvals';
import type { Employee } from '../world/company';
import { isWithin, now } from '../world/dates';
import type { Session } from '../world/sessions';

const CASH = 1;
const REIMBURSEMENT = 2;

const daysAgo = (days: number) => dayjs().subtract(days, 'day').format('YYYY-MM-DD HH:mm:ss');

const entries = new WeakMap<Employee, LoanFlow[]>();

/** Since when what reports bring is counted here. */
const SETTLED = 20;

/** Everybody has borrowed for a trip, and settled part of it with the report. */
function entriesOf({ company, me }: Session): LoanFlow[] {
  const known = entries.get(me);
  if (known) return known;
  const first: LoanFlow[] = [
    { id: company.newId(), entryTime: daysAgo(50), directionFlag: 1, amount: 3000, moneyType: CASH },
    {
      id: company.newId(),
      entryTime: daysAgo(SETTLED),
      directionFlag: -1,
      amount: 1500,
      moneyType: REIMBURSEMENT,
    },
  ];
  entries.set(me, first);
  return first;
}

/** An advance is lent once its last approver has agreed. */
const lent = ({ company, me }: Session): LoanFlow[] =>
  company.documents.flatMap(({ request, content }) => {
    const { transId, applicant, steps, objectId } = request;
    if (transId !== 'CASH_ADVANCE' || applicant !== me || !isGranted(request)) return [];
    const { amount } = (content as CashAdvance).head ?? {};
    const entryTime = steps.at(-1)?.decision?.processTime;
    return [{ id: objectId, entryTime, directionFlag: 1, amount, moneyType: CASH }];
  });

/** When reports passed, and what was granted in them, the first to pass first. */
const passed = ({ company, me }: Session) =>
  company.reports
    .flatMap(({ id, reporter, request, content: { lines } }) => {
      const time = request?.steps.at(-1)?.decision?.processTime;
      if (reporter !== me || !time || !isGranted(request)) return [];
      const granted = (lines ?? []).map(({ detail }) => Number(detail?.reimbursementApproved ?? 0));
      return { id, time, amount: granted.reduce((sum, amount) => sum + amount, 0) };
    })
    .sort((a, b) => a.time.localeCompare(b.time));

/** The newest comes first. What a report brings goes first against what its reporter owes by then. */
function flowsOf(session: Session) {
  const flows = [...entriesOf(session), ...lent(session)];
  for (const { id, time, amount } of passed(session).filter((report) => report.time > daysAgo(SETTLED))) {
    const owed = balanceOf(flows.filter(({ entryTime = '' }) => entryTime <= time));
    const setOff = Math.min(owed, amount);
    if (setOff <= 0) continue;
    flows.push({ id, entryTime: time, directionFlag: -1, amount: setOff, moneyType: REIMBURSEMENT });
  }
  return flows.sort((a, b) => String(b.entryTime).localeCompare(String(a.entryTime)));
}

const balanceOf = (flows: LoanFlow[]) =>
  flows.reduce(
    (sum, { amount = 0, directionFlag = 1 }) => sum + Math.round(amount * directionFlag * 100),
    0,
  ) / 100;

export const loans = play<typeof expApi>({
  myCashAdvanceBalanceGet: (_, session) => balanceOf(flowsOf(session)),
  myCashAdvanceLoanFlowsGet: ({ dateFrom, dateTo }, session) =>
    flowsOf(session).filter(({ entryTime }) => isWithin(entryTime, dateFrom, dateTo)),
  myCashAdvanceRepay({ repayAmount }, session) {
    if (!(repayAmount > 0)) throw new Refusal('还款额必须大于0');
    if (repayAmount > balanceOf(flowsOf(session))) throw new Refusal('还款额大于借款额');
    entriesOf(session).push({
      id: session.company.newId(),
      entryTime: now(),
      directionFlag: -1,
      amount: repayAmount,
      moneyType: CASH,
      payMethodName: '在线支付',
    });
  },
});
