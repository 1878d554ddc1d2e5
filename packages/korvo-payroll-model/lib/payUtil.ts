import { type Action, getStorage, SESSION_INVALID } from '@vorund/korvo-util';

export { updateState } from '@vorund/korvo-util';
export { filterPcDisplayStyle, handleColumnsToPcDisplayStyle, stylePcDisplayFormat } from './layout';
export { matchColumns } from './matching';
export { matchingColumns } from './matchingColumns';
export { objKeysOmit } from './objKeysOmit';
export { getPayRow, getPayRows } from './payRow';
export { handleError } from './salaryPlanHelpers';

/** Signs out when the service has ended the session; other models keep their state. */
export function checkSession(code: unknown, put: (action: Action) => unknown) {
  if (code !== SESSION_INVALID) return;
  put({ type: 'user/clear' });
  getStorage().removeItemAsync('sessionId');
}
