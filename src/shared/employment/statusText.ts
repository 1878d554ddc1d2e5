import type { Id } from '@vorund/korvo-util';
import { isSameId } from '../../helpers/idString';

/** Whether somebody works; nothing while it is not known. */
export function statusText(statusId?: Id) {
  if (!Number(statusId)) return '';
  return isSameId(statusId, 1) ? '工作' : '不工作';
}
