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

/** Everybody but newcomers has borrowed for a trip, and settled part of it with the report. */
function entriesOf({ company, me }: Session): LoanFlow[] {
  const known = entries.get(me);
  if (known) return known;
  const first: LoanFlow[] = me.since
    ? []
    : [
        { id: company.newId(), entryTime: daysAgo(50), directionFlag: 1, amount: 3000, moneyType: CASH },
        {
          id: company.newId(),
          entryTime: daysAgo(20),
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

/** The newest comes first. */
const flowsOf = (session: Session) =>
  [...entriesOf(session), ...lent(session)].sort((a, b) =>
    String(b.entryTime).localeCompare(String(a.entryTime)),
  );

const balanceOf = (session: Session) =>
  flowsOf(session).reduce(
    (sum, { amount = 0, directionFlag = 1 }) => sum + Math.round(amount * directionFlag * 100),
    0,
  ) / 100;

export const loans = play<typeof expApi>({
  myCashAdvanceBalanceGet: (_, session) => balanceOf(session),
  myCashAdvanceLoanFlowsGet: ({ dateFrom, dateTo }, session) =>
    flowsOf(session).filter(({ entryTime }) => isWithin(entryTime, dateFrom, dateTo)),
  myCashAdvanceRepay({ repayAmount }, session) {
    if (!(repayAmount > 0)) throw new Refusal('还款额必须大于0');
    if (repayAmount > balanceOf(session)) throw new Refusal('还款额大于借款额');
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
