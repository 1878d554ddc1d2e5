import type { Id } from '@vorund/korvo-util';

export type TransId = 'TRAVEL' | 'CASH_ADVANCE' | 'EXP_REPORT' | 'PAY_ASK' | 'SALARY_PROPOSAL' | 'TIME_ASK';

/** The way of one application through its approval flow. Lists and details each carry only some of its members. */
export interface AfRequest {
  requestId?: Id;
  /** The step that waits for a decision. */
  requestStepId?: Id;
  transId?: TransId;
  /** The entry of the column "id" names the application itself. */
  transKeys?: { colName: string; value: Id }[];
  /** "0" pending, "2" approved, "3" denied. */
  statusId?: string;
  statusName?: string;
  subject?: string;
  abstractDatabase?: string;
  timeInsert?: string;
  /** Tells audit items from approval items. */
  approvalModuleId?: string;
  /** The applicant. */
  userId?: Id;
  approverList?: AfApprover[] | null;
  /** Who receives a copy. */
  reviewerList?: Pick<AfApprover, 'approverPersonName'>[] | null;
}

/** One approver's part in one step. */
export interface AfApprover {
  approverUserId?: Id;
  approverPersonName?: string;
  stepId?: Id;
  stepName?: string;
  seqNo?: number;
  /** 2 approved, 3 denied, -1 when the step has not begun; any other waits. */
  statusId?: number;
  statusName?: string;
  processTime?: string;
  comment?: string;
}

/** A default approver, or a reviewer, who is only informed. */
export interface Approver {
  approverUserId: string;
  approverPid?: string;
  approverName?: string;
  isReviewer?: number;
}
