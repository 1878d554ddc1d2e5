import type { AfRequest } from '@vorund/korvo-basic-model/lib/records/afRequest';
import type { Choice, Id } from '@vorund/korvo-util';
import type { Postil } from './approval';
import type { EntryValues } from './expenseType';
import type { PropertyCell } from './property';
import type { Attachment, Receipt } from './receipt';
import type { TravelSchedule } from './schedule';

export interface ReportHead extends Choice<'payeeEno' | 'payeeEnoOrg'> {
  id?: Id;
  purpose?: string;
  description?: string;
  abstractDatabase?: string;
  grossAmount?: number;
  submitTime?: string;
  /** "1" waiting, "2" in approval, "3", "6" and "8" approved, "4" denied, "9" reimbursed. */
  statusId?: string;
  /** The reporter. */
  enoName?: string;
  enoOrgName?: string;
}

export interface ExpenseLine {
  /** The line's id within the open draft. */
  uid?: string;
  /** "DEL" for a line deleted in the draft. */
  operation?: string;
  detail?: ExpenseLineDetail;
  /** The line's own attribution. A line is read with `property` and written with `keys`. */
  property?: PropertyCell[] | null;
  keys?: PropertyCell[] | null;
  /** Read with `attendeeId`, written with `attendeePid`. */
  attendees?: { attendeeId?: Id; attendeePid?: Id; attendeeName?: string }[];
  attaches?: Attachment[] | null;
  receiptLines?: { receipt?: Receipt }[];
}

export interface ExpenseLineDetail extends EntryValues, Choice<'expType' | 'incurredRegion'> {
  id?: Id;
  reportId?: Id;
  name?: string;
  /** 1 for an allowance by the day. */
  isPerDiem?: number;
  grossAmount?: number | string;
  reimbursementClaimed?: number | string;
  reimbursementApproved?: number | string;
  /** 0 when the line has its own attribution instead of the report's. */
  follow?: number;
}

interface DraftMembers {
  head: ReportHead;
  attaches: Attachment[];
  approvers: { approverPid?: Id; approverName?: string }[];
  property: PropertyCell[];
  lines: ExpenseLine[];
  receipts: Receipt[];
  schedule: TravelSchedule;
}

/** The one report that the service holds open for editing. */
export type ReportDraft = { [M in keyof DraftMembers]?: DraftMembers[M] | null };

/** A submitted report, or a closed draft. Lists carry only some of its members. */
export interface ExpenseReport {
  head?: ReportHead;
  /** `approved` is 1 or 0 once the approver has decided. */
  approvers?: { approverName?: string; processTime?: string; approved?: number }[];
  receipts?: Receipt[] | null;
  schedule?: TravelSchedule | null;
  lines?: ExpenseLine[] | null;
  attaches?: Attachment[] | null;
  /** The attribution is read with `property` and written with `keys`. */
  property?: PropertyCell[] | null;
  keys?: PropertyCell[] | null;
  postils?: Postil[] | null;
  afRequest?: AfRequest;
}

/** A cell of a table that the service lays out. */
export interface TotalsCell {
  name?: string;
  isHeader?: boolean;
  textAlign?: 'left' | 'center' | 'right';
}

/** What a person has spent, as a table ready to be shown. */
export interface ExpenseTotals {
  tables?: { rows?: { fields?: TotalsCell[] }[] }[];
}
