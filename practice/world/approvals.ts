import type { TransId } from '@vorund/korvo-basic-model/lib/records/afRequest';
import { notify } from '../chat/notify';
import { Refusal } from '../refusal';
import type { ApprovalRequest, Company, Employee } from './company';
import { now } from './dates';
import { managerOf } from './employmentFile';

export const PENDING = 0;
export const APPROVED = 2;
export const DENIED = 3;

export const STATUS_NAMES = { [PENDING]: '待批准', [APPROVED]: '已批准', [DENIED]: '已驳回' };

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

/** The step that waits for a decision. */
export const openStep = ({ steps }: ApprovalRequest) =>
  steps.some(({ decision }) => decision?.statusId === DENIED)
    ? undefined
    : steps.find(({ decision }) => !decision);

function callNext(company: Company, request: ApprovalRequest) {
  const step = openStep(request);
  if (!step) return;
  notify(step.approver, company, 'af#afnotify', {
    id: request.objectId,
    afRequestId: request.id,
    subject: request.subject,
    transId: request.transId,
    from_name: request.applicant.fullname,
    to_name: step.approver.fullname,
    status_id: PENDING,
    status_name: STATUS_NAMES[PENDING],
    approvalModuleId: moduleOf(request),
    msgId: step.id,
  });
}

interface Decision {
  requestStepId: unknown;
  comment?: string;
  /** Who decides next, after an approval. */
  forwardTo?: unknown;
}

export function decide(
  company: Company,
  me: Employee,
  statusId: typeof APPROVED | typeof DENIED,
  { requestStepId, comment, forwardTo }: Decision,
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
  step.decision = { statusId, processTime: now(), comment };
  callNext(company, request);
}
