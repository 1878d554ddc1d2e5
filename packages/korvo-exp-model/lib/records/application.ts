import type { Id } from '@vorund/korvo-util';
import type { ApprovalRequest, Postil } from './approval';
import type { TravelSchedule } from './schedule';

export interface CashAdvance {
  head?: { purpose?: string; amount?: number; planRepayDate?: string };
  afRequest?: ApprovalRequest;
  postils?: Postil[];
}

/** One movement of a person's loan account. */
export interface LoanFlow {
  id: Id;
  entryTime?: string;
  /** The sign of the amount: 1 for a loan. */
  directionFlag?: number;
  amount?: number;
  /** -1 a reversal, 1 cash, 2 a reimbursement. */
  moneyType?: number;
  payMethodName?: string;
}

export interface TravelApplication {
  head?: { purpose?: string };
  schedule?: TravelSchedule;
  afRequest?: ApprovalRequest;
  postils?: Postil[];
}
