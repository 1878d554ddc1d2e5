import type { PropertyCell } from '@vorund/korvo-exp-model/lib/records/property';
import type { Receipt, Recognition } from '@vorund/korvo-exp-model/lib/records/receipt';
import type { ExpenseLine, ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import type { TravelSchedule } from '@vorund/korvo-exp-model/lib/records/schedule';
import type { Id } from '@vorund/korvo-util';
import type { Photo } from '../../platform/photos';
import type { DecideContext, ReadContext } from './works';

/** The photo of a receipt, which the service keeps. */
export interface ReceiptFile extends Photo {
  fileId: string;
  isReceiptImg: 1;
}

/** Who looks at a report: each may do other things with it. */
export type ReportRole = 'reporter' | 'approver' | 'auditor';

/** A report that waits for the decision of its approver or auditor, and the id of its approval. */
export interface ReportReview {
  role: Exclude<ReportRole, 'reporter'>;
  reportId: number;
  requestId: number;
}

export type ExpenseParams = {
  /** With `switchToDraftList` a report that is made from here ends at the list of drafts. */
  SelfExp: { switchToKey: 'receipt' | 'draft' | 'report'; switchToDraftList?: boolean };
  SelfExpReceipts: undefined;
  /** `onDone` is told "draft" when the receipt has gone into a report, else the ids of the receipts. */
  SelfReceiptPhoto: {
    files: ReceiptFile[];
    /** What the service has read from the first one. */
    recognition?: Recognition;
    /** "draft-add" for a report that is about to be made, "draft" for the one that is open. */
    context?: 'draft-add' | 'draft';
    selectedIds?: Id[];
    switchToDraftList?: boolean;
    onDone?(told: 'draft' | Id[]): void;
  };
  /** With the context "draft" the receipt cannot be deleted. */
  SelfReceiptModify: { receiptId: Id; context?: 'draft' };
  ReceiptDetail: { receipt: Receipt };
  ScheduleDetail: { schedule: TravelSchedule };
  ReceiptBrowse: { receipts: (Receipt | undefined)[] };
  SelfExpReportDraftAdd: { selectedIds?: Id[]; switchToDraftList?: boolean; onDone?(): void } | undefined;
  /** `onDone` is told "report" after a submission. */
  SelfExpReportDraftModify: { reportId?: Id; onDone?(tab?: 'report'): void };
  /** `onDone` is told whether a line follows its report, which always is 1 here, and what the expenses belong to. */
  ExpProperty: {
    role: ReportRole;
    keys?: PropertyCell[] | null;
    onDone?(follow: number, keys: PropertyCell[]): void;
  };
  ExpMgt: undefined;
  ExpMonitor: { title: string };
  /** What is to be audited, and was. */
  ExpReport: undefined;
  ExpReportApprove: {
    context: DecideContext;
    reportId: Id;
    requestId?: Id;
    onDone?(tab: string): void;
  };
  ExpReportDetail: { reportId?: Id; requestId?: Id; context: ReadContext | 'manage' };
  ExpenseReportLine: {
    role: ReportRole;
    report: ExpenseReport;
    /** Missing for an allowance that an auditor adds. */
    line?: ExpenseLine;
    /** Whether what is granted is known, or being settled. */
    showsApproved: boolean;
    /** Missing where the line can only be read. */
    review?: ReportReview;
  };
  SelfExpReportDraftLine: {
    /** Missing for a new one. */
    line?: ExpenseLine;
    /** Allowances by the day can only be read. */
    operation: 'ADD' | 'EDIT' | 'READ';
  };
  /** Shows the receipts of the open draft, or has further ones chosen for it. */
  SelfExpReportDraftReceipts: { isChoosing: true } | undefined;
  SelfExpReportDraftReceiptEdit: { draftReceipt: Receipt };
  SelfExpReportDraftSchedule: { schedule?: TravelSchedule | null };
};
