import type { Id } from '@vorund/korvo-util';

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
