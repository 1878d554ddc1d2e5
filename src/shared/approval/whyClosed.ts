import type { AfRequest } from '@vorund/korvo-basic-model/lib/records/afRequest';
import type { Id } from '@vorund/korvo-util';
import { isSameId } from '../../helpers/idString';
import { listOf } from '../../helpers/records';

const PENDING = '0';
const DECIDED: Record<string, string> = { 2: '该申请已批准', 3: '该申请已驳回' };

/**
 * Why a request takes no decision from a user; nothing when it waits for theirs. Somebody may have decided, or withdrawn
 * it, since a list or a notice told of it, and services name the open step even to those who are not asked.
 */
export function whyClosed(request: AfRequest | null | undefined, userId: Id | undefined): string | undefined {
  const { statusId, statusName, requestStepId, approverList } = request ?? {};
  if (statusId != null && String(statusId) !== PENDING) {
    return DECIDED[statusId] ?? (statusName ? `该申请${statusName}` : '该申请已撤回');
  }
  if (requestStepId == null) return '该申请不由您审批';
  const asked = listOf(approverList).filter(({ stepId }) => isSameId(stepId, requestStepId));
  const own = asked.find(({ approverUserId }) => isSameId(approverUserId, userId));
  if (own?.statusId != null && own.statusId in DECIDED) return '您已审批该申请';
  // Where the record doesn't say who is asked, the service has named the step to the user.
  const isTold = asked.some(({ approverUserId }) => approverUserId != null);
  return own || !isTold ? undefined : '该申请不由您审批';
}
