import type { Id } from '@vorund/korvo-util';

export type TransId = 'TRAVEL' | 'CASH_ADVANCE' | 'EXP_REPORT' | 'PAY_ASK' | 'SALARY_PROPOSAL' | 'TIME_ASK';

/** A request that waits for approval, or has been through it. */
export interface AfRequest {
  requestId: Id;
  transId: TransId;
  /** The entry of the column "id" names the business record that the request is about. */
  transKeys?: { colName: string; value: Id }[];
  /** "0" pending, "2" approved, "3" denied. */
  statusId?: string;
  subject?: string;
  abstractDatabase?: string;
  timeInsert?: string;
  /** Tells audit items from approval items. */
  approvalModuleId?: string;
  approverList?: { approverUserId: string; processTime?: string }[];
}

/** A default approver, or a reviewer, who is only informed. */
export interface Approver {
  approverUserId: string;
  approverPid?: string;
  approverName?: string;
  isReviewer?: number;
}
