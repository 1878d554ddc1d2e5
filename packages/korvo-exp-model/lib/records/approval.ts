import type { Id } from '@vorund/korvo-util';

/** The way of one application through its approval flow. */
export interface ApprovalRequest {
  requestId?: Id;
  /** The step that waits for a decision. */
  requestStepId?: Id;
  /** The applicant. */
  userId?: Id;
  approvalModuleId?: string;
  /** `statusId` is 2 when approved, 3 when denied. */
  approverList?: { approverPersonName?: string; statusId?: number; processTime?: string }[];
  /** Who receives a copy. */
  reviewerList?: { approverPersonName?: string }[];
}

/** An approver's comment. */
export interface Postil {
  poster?: string;
  postil?: string;
  operation?: string;
}

/** What a company has settled about the approval of one kind of application. */
export interface ApprovalOption {
  /** 1 when the applicant names the approvers. */
  entryApproverEnable?: number;
}

/** Who takes part in a step of an approval flow. */
export interface ParticipantList {
  /** Where the participants come from: "1" for the persons named in `objects`. */
  listSourceId?: string;
  objects?: { objectId?: Id; objectName?: string; objectTypeId?: string }[];
}
