import type { Choice, Id } from '@vorund/korvo-util';
import type { EntryValues } from './expenseType';

export interface Receipt {
  head?: ReceiptHead;
  lines?: ReceiptLine[] | null;
  attaches?: Attachment[] | null;
  /** "DEL" in a report draft, for a receipt taken out of it. */
  operation?: string;
}

/** The expense type is -1 when the receipt has several lines. */
export interface ReceiptHead
  extends Choice<'receiptType' | 'expType'>,
    Pick<EntryValues, 'endTime' | 'hotelNights' | 'hotelRoomNumber'> {
  id?: Id;
  /** The receipt's id within the open report draft. */
  uid?: string;
  receiptNo?: string;
  /** "YYYY-MM-DD" */
  billingDate?: string;
  /** The sum of the lines. */
  amount?: number | string;
  regionName?: string;
  abstractDatabase?: string;
  timeInsert?: string;
}

export interface ReceiptLine extends EntryValues, Choice<'expType' | 'region'> {
  amount?: number | string;
}

export interface Attachment {
  fileId?: string;
  fileName?: string;
  filePath?: string | null;
  /** The file's id within the open report draft. */
  uid?: string;
  /** "ADD" or "DEL", until the draft is saved. */
  operation?: string;
  /** 1 for the photo of a receipt. */
  isReceiptImg?: number;
}

/** What the service finds odd about a receipt before it is saved. */
export interface ReceiptCheck {
  warnings?: string[] | null;
}

/** A photographed receipt, as the service reads it. */
export interface Recognition {
  id: Id;
  /** 0 or 1 until the reading is finished. */
  status?: number;
  receipt?: Receipt;
}
