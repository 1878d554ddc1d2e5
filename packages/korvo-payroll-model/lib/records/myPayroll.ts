import type { Id } from '@vorund/korvo-util';
import type { PayValues } from './paySheet';

/** An entry of the list of an employee's own pay slips. */
export interface PaySlip {
  id?: Id;
  subject?: string;
  /** Set when the slip is about a pay advance. */
  pabId?: Id;
}

export interface PayAdvice {
  name?: string;
  pno?: string;
  orgName?: string;
  year?: number;
  month?: number;
  /** The totals "gross_earn", "deduction" and "net_pay". */
  pay?: PayValues;
  elementDatas?: PayValues[] | null;
  /** Of a pay advance. */
  taxAmount?: number;
  payAmount?: number;
}
