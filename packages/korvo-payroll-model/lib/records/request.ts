import type { AfRequest } from '@vorund/korvo-basic-model/lib/records/afRequest';
import type { Id } from '@vorund/korvo-util';

/** Asks for approval to pay one pay sheet period. */
export interface PayAsk {
  paySheetName?: string;
  year?: number;
  /** The month. */
  seqInYear?: number;
  payEnoCount?: number;
  grossEarnSum?: number;
  netPaySum?: number;
  request?: AfRequest;
}

/** Proposes a change of one employee's salary. */
export interface SalaryProposal {
  id?: Id;
  /** The employee. */
  name?: string;
  reasonName?: string;
  dateFrom?: string | null;
  dateTo?: string | null;
  request?: AfRequest;
}
