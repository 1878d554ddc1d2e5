import type { Id } from '@vorund/korvo-util';

/** The way of a document through its approval flow. */
interface ApprovalRequest {
  requestId?: Id;
  requestStepId?: Id;
  /** The applicant. */
  userId?: Id;
  approverList?: { approverUserId?: Id; seqNo?: number; comment?: string }[] | null;
}

/** Asks for approval to pay one pay sheet period. */
export interface PayAsk {
  paySheetName?: string;
  year?: number;
  /** The month. */
  seqInYear?: number;
  payEnoCount?: number;
  grossEarnSum?: number;
  netPaySum?: number;
  request?: ApprovalRequest;
}

/** Proposes a change of one employee's salary. */
export interface SalaryProposal {
  id?: Id;
  /** The employee. */
  name?: string;
  reasonName?: string;
  dateFrom?: string | null;
  dateTo?: string | null;
  request?: ApprovalRequest;
}
