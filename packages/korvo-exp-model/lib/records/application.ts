import type { AfRequest } from '@vorund/korvo-basic-model/lib/records/afRequest';
import type { Id } from '@vorund/korvo-util';
import type { Postil } from './approval';
import type { TravelSchedule } from './schedule';

export interface CashAdvance {
  head?: { purpose?: string; amount?: number; planRepayDate?: string };
  afRequest?: AfRequest;
  postils?: Postil[] | null;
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
  afRequest?: AfRequest;
  postils?: Postil[] | null;
}
