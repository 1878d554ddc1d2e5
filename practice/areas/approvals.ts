import type { AfRequest, Approver } from '@vorund/korvo-basic-model/lib/records/afRequest';
import type { ApprovalOption, Postil } from '@vorund/korvo-exp-model/lib/records/approval';
import type { basicApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { moduleOf, openStep, PENDING, STATUS_NAMES, statusOf } from '../world/approvals';
import type { ApprovalRequest, Employee } from '../world/company';
import { isWithin } from '../world/dates';
import { managerOf } from '../world/employmentFile';
import { inAnotherOrder } from '../world/inAnotherOrder';
import { ADMINISTRATOR } from '../world/roles';
import type { Session } from '../world/sessions';

const NOT_BEGUN = -1;

/** Requests of one kind, or of all; and of a period, where the list has one. */
const asked =
  ({ transId, dateFrom, dateTo }: { transId: unknown; dateFrom?: string; dateTo?: string }) =>
  (request: ApprovalRequest) =>
    (!transId || request.transId === transId) && isWithin(request.timeInsert, dateFrom, dateTo);

const waitingFor = ({ company, me }: Session) =>
  company.requests.filter((request) => openStep(request)?.approver === me);

const approver = ({ userId, pid, fullname }: Employee): Approver => ({
  approverUserId: userId,
  approverPid: pid,
  approverName: fullname,
});

export const approvals = play<typeof basicApi>({
  afRequestMyList: (_, { company, me }) =>
    company.requests.filter(({ applicant }) => applicant === me).map(requestRecord(me)),
  afRequestMySuspendedList: (fields, session) =>
    waitingFor(session).filter(asked(fields)).map(requestRecord(session.me)),
  afRequestMySuspendedMsgIdListGet: (fields, session) =>
    inAnotherOrder(session, waitingFor(session))
      .filter(asked(fields))
      .map((request) => openStep(request)?.id),
  afRequestMyProcessedListGet: (fields, { company, me }) =>
    company.requests
      .filter(({ steps }) => steps.some(({ approver, decision }) => approver === me && decision))
      .filter(asked(fields))
      .map(requestRecord(me)),
  afRequestMyAsViewerList: (fields, { company, me }) =>
    company.requests
      .filter(({ reviewers }) => reviewers.includes(me))
      .filter(asked(fields))
      .map(requestRecord(me)),
  afTransOptionGet: (): ApprovalOption => ({ entryApproverEnable: 1 }),
  /** The manager decides, the administrator is informed. */
  afRequestApproverListGet(_, { company, me }): Approver[] {
    const administrator = company.employees.find(({ roles }) => roles.includes(ADMINISTRATOR));
    return [
      approver(managerOf(company, me)),
      ...(administrator ? [{ ...approver(administrator), isReviewer: 1 }] : []),
    ];
  },
});

export const postilsOf = ({ steps }: ApprovalRequest): Postil[] =>
  steps.flatMap(({ approver, decision }) =>
    decision?.comment ? { poster: approver.fullname, postil: decision.comment } : [],
  );

/** The request as lists and details carry it for somebody. The open step is named to who decides on it. */
export const requestRecord =
  (me: Employee) =>
  (request: ApprovalRequest): AfRequest => {
    const open = openStep(request);
    const status = statusOf(request);
    return {
      requestId: request.id,
      requestStepId: open?.approver === me ? open.id : undefined,
      transId: request.transId,
      transKeys: [{ colName: 'id', value: request.objectId }],
      statusId: String(status),
      statusName: STATUS_NAMES[status],
      // Lists have a mark for every other status.
      subject: request.isWithdrawn ? request.subject + STATUS_NAMES[status] : request.subject,
      abstractDatabase: request.summary,
      timeInsert: request.timeInsert,
      approvalModuleId: moduleOf(request),
      userId: request.applicant.userId,
      approverList: request.steps.map(({ id, approver, decision }, place) => ({
        approverUserId: approver.userId,
        approverPersonName: approver.fullname,
        stepId: id,
        stepName: `第${place + 1}步`,
        seqNo: place + 1,
        statusId: decision?.statusId ?? (id === open?.id ? PENDING : NOT_BEGUN),
        statusName: decision && STATUS_NAMES[decision.statusId],
        processTime: decision?.processTime,
        comment: decision?.comment,
      })),
      reviewerList: request.reviewers.map(({ fullname }) => ({ approverPersonName: fullname })),
    };
  };
