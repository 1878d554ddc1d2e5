import type { AfRequest } from '@vorund/korvo-basic-model/lib/records/afRequest';
import type { Id } from '@vorund/korvo-util';
import { isSameId } from '../../helpers/idString';
import { stepsOf } from './stepsOf';

const PENDING = '0';
const DECIDED: Record<string, string> = { 2: '该申请已批准', 3: '该申请已驳回' };

/**
 * Why a request takes no decision from a user; nothing when it waits for theirs. Somebody may have decided, or withdrawn
 * it, since a list or a notice told of it. Whoever the service names a step to may decide on it: they may stand in for an
 * approver whom the record names instead.
 */
export function whyClosed(request: AfRequest | null | undefined, userId: Id | undefined): string | undefined {
  const { statusId, statusName, requestStepId } = request ?? {};
  if (statusId != null && statusId in DECIDED) return DECIDED[statusId];
  if (requestStepId != null) return;
  if (statusId != null && !isSameId(statusId, PENDING)) return `该申请${statusName || '已撤回'}`;
  const hasDecided = stepsOf(request, userId).some(({ statusId }) => statusId != null && statusId in DECIDED);
  return hasDecided ? '您已审批该申请' : '该申请不由您审批';
}
