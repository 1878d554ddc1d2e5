import type { AfRequest } from '@vorund/korvo-basic-model/lib/records/afRequest';
import type { Id } from '@vorund/korvo-util';
import { isSameId } from '../../helpers/idString';
import { listOf } from '../../helpers/records';

/** The steps of a request at which a user decides. */
export const stepsOf = (request: AfRequest | null | undefined, userId: Id | undefined) =>
  listOf(request?.approverList).filter(({ approverUserId }) => isSameId(approverUserId, userId));
