import type { TransId } from '@vorund/korvo-basic-model/lib/records/afRequest';
import { notify } from '../chat/notify';
import { Refusal } from '../refusal';
import type { ApprovalRequest, Company, Employee, Step } from './company';
import { now } from './dates';
import { managerOf } from './employmentFile';

export const PENDING = 0;
export const APPROVED = 2;
export const DENIED = 3;
const WITHDRAWN = 5;

export const STATUS_NAMES = {
  [PENDING]: '待批准',
  [APPROVED]: '已批准',
  [DENIED]: '已驳回',
  [WITHDRAWN]: '已撤销',
};

const MODULES: Record<TransId, string> = {
  TRAVEL: 'Std.TravelApprove',
  CASH_ADVANCE: 'Std.ExpenseCashAdvanceApprove',
  EXP_REPORT: 'Std.ExpenseReportApprove',
  PAY_ASK: 'Std.PayAskApprove',
  SALARY_PROPOSAL: 'Std.SalaryProposalApprove',
  TIME_ASK: 'Std.TimeAskApprove',
};

/** What the next decision on a request is called. */
export const moduleOf = (request: ApprovalRequest) =>
  openStep(request)?.isAudit ? 'Std.ExpenseReportAudit' : MODULES[request.transId];

type Application = Pick<ApprovalRequest, 'transId' | 'objectId' | 'subject' | 'summary' | 'applicant'>;

export function submit(
  company: Company,
  application: Application,
  approverUserIds: string[],
  reviewerUserIds: string[],
) {
  const ofUsers = (ids: string[]) =>
    ids.flatMap((id) => company.employees.find(({ userId }) => userId === id) ?? []);
  const approvers = ofUsers(approverUserIds);
  if (!approvers.length) approvers.push(managerOf(company, application.applicant));
  const request: ApprovalRequest = {
    ...application,
    id: company.newId(),
    timeInsert: now(),
    steps: approvers.map((approver) => ({ id: company.newId(), approver })),
    reviewers: ofUsers(reviewerUserIds),
  };
  company.requests.unshift(request);
  callNext(company, request);
  return request;
}

/** Some services name people by their persons. The order says who decides first. */
export const userIdsOf = ({ employees }: Company, pids: unknown[]) =>
  pids.flatMap((wanted) => employees.find(({ pid }) => pid === wanted)?.userId ?? []);

export function statusOf({ steps, isWithdrawn }: ApprovalRequest): keyof typeof STATUS_NAMES {
  if (isWithdrawn) return WITHDRAWN;
  if (steps.some(({ decision }) => decision?.statusId === DENIED)) return DENIED;
  return steps.every(({ decision }) => decision) ? APPROVED : PENDING;
}

export const isGranted = (request: ApprovalRequest) => statusOf(request) === APPROVED;

/** The step that waits for a decision. */
export const openStep = (request: ApprovalRequest) =>
  statusOf(request) === PENDING ? request.steps.find(({ decision }) => !decision) : undefined;

/** Tells somebody of a step that waits for them, or else what has become of the request. */
function tell(to: Employee, company: Company, request: ApprovalRequest, step?: Step) {
  const status = statusOf(request);
  notify(to, company, 'af#afnotify', {
    id: request.objectId,
    afRequestId: request.id,
    subject: step ? request.subject : `${request.subject}${STATUS_NAMES[status]}`,
    transId: request.transId,
    from_name: request.applicant.fullname,
    to_name: to.fullname,
    status_id: status,
    status_name: STATUS_NAMES[status],
    approvalModuleId: moduleOf(request),
    msgId: step?.id,
  });
}

function callNext(company: Company, request: ApprovalRequest) {
  const step = openStep(request);
  tell(step?.approver ?? request.applicant, company, request, step);
}

/** Who has decided on it is told. */
export function withdraw(company: Company, request: ApprovalRequest) {
  request.isWithdrawn = true;
  for (const { approver } of request.steps) tell(approver, company, request);
}

interface Decision {
  requestStepId: unknown;
  comment?: string;
  /** Who decides next, after an approval. */
  forwardTo?: unknown;
  /** When it was, if that is long ago: who has asked knows it. */
  processTime?: string;
}

export function decide(
  company: Company,
  me: Employee,
  statusId: typeof APPROVED | typeof DENIED,
  { requestStepId, comment, forwardTo, processTime }: Decision,
) {
  const request = company.requests.find(({ steps }) => steps.some(({ id }) => id === String(requestStepId)));
  const step = request && openStep(request);
  if (!step || step.id !== String(requestStepId)) throw new Refusal('该审批已处理');
  if (step.approver !== me) throw new Refusal('该审批不由您处理');
  if (forwardTo !== undefined) {
    const approver = company.employees.find(({ userId }) => userId === String(forwardTo));
    if (!approver) throw new Refusal('请选择转审人');
    request.steps.splice(request.steps.indexOf(step) + 1, 0, { id: company.newId(), approver });
  }
  step.decision = { statusId, processTime: processTime ?? now(), comment };
  if (!processTime || openStep(request)) callNext(company, request);
}
