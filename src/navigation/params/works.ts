import type { AddressBookNode } from '@vorund/korvo-hr-model/lib/records/addressBook';
import type { FeedbackMission } from '@vorund/korvo-hr-model/lib/records/feedback';
import type { Id } from '@vorund/korvo-util';
import type { Point } from '../../platform/location/coordinates';

interface OneEvaluation {
  mission: FeedbackMission;
  evaluateLineId: Id;
}

export interface AddressBookFolder {
  folderName?: string;
  parentId?: Id;
  /** All of the book. */
  nodes: AddressBookNode[];
}

/** What a request's screens are opened with: its approval, and the application itself. */
export interface RequestedDocument {
  requestId?: Id;
  id: Id;
}

export interface RequestedCashAdvance {
  requestId?: Id;
  cashAdvanceId: Id;
}

/** Who reads a document: its applicant, or one of its approvers. */
export type ReadContext = 'self-apply' | 'self-approve';

/** Who decides on a document: an approver, or who audits those of all. */
export type DecideContext = 'self' | 'manage';

/** Called once a decision has been made, with the list that then holds the request. */
type Decided = { onDone?(tab: string): void };

type Applied = { onSuccess?(): void } | undefined;

export type WorksParams = {
  SelfTimePunch: undefined;
  SelfTimePunchMap: {
    circlesDataSource?: Point[];
    /** In metres, of every circle. */
    circleRadius?: number;
    curLat?: number;
    curLon?: number;
  };
  SelfTimePunchSuccess: {
    punchTime: string;
    geoName?: string;
    otherInfo?: string | null;
    /** What the header's back button does. */
    onDone?(): void;
  };
  /** Without parameters it reads the book, and shows its topmost folder. */
  AddressBook: AddressBookFolder | undefined;
  AddressBookPerson: { person: AddressBookNode };
  SelfPf360dFeedback: undefined;
  SelfPf360dFeedbackEntry: OneEvaluation & { isAdd: boolean };
  SelfPf360dFeedbackView: OneEvaluation;
  Application: undefined;
  Approve: undefined;
  /** Managers read the requests of all. */
  TimeAskDetail: RequestedDocument & { context: ReadContext | 'manage' };
  SelfTimeApprove: RequestedDocument & Decided;
  TimeAskPrivateLeaveApply: Applied;
  TimeAskDutyLeaveApply: Applied;
  TimeAskOvertimeApply: Applied;
  /** `onDone` is told the tab to return to by the header's back button alone. */
  TimeAskPunchMendApply: ({ onSuccess?(): void } & Decided) | undefined;
  TimeAskShiftExchangeApply: Applied;
  TimeAskOffExchangeApply: Applied;
  SelfApplyBusinessTravel: Applied;
  SelfApplyBusinessTravelDetail: RequestedDocument & { context: ReadContext };
  SelfApproveTravel: { requestId?: Id; travelApplicationId: Id } & Decided;
  SelfExpenseApplyExpCashAdvance: Applied;
  SelfExpenseApplyExpCashAdvanceDetail: RequestedCashAdvance & { context: ReadContext };
  SelfExpenseApproveExpCashAdvance: RequestedCashAdvance & Decided;
  SelfPayAskApprove: RequestedDocument & Decided;
  SelfPayAskApproveDetail: RequestedDocument;
  SelfSalaryProposalApprove: RequestedDocument & Decided;
  SelfSalaryProposalApproveDetail: RequestedDocument;
};
