import { userActions } from '@vorund/korvo-basic-model/lib/userActions';
import { type Envelope, handleError } from '@vorund/korvo-util';
import { showErrorToast, whileBusy } from '../components/toast';
import { dispatch, getState } from '../helpers/store';
import { allPerformed } from '../helpers/underway';
import { unregisterFromPush } from '../platform/push';

const DELETE_TOKEN = {
  ios: userActions.userDeleteIosToken,
  xiaomi: userActions.userDeleteMipushToken,
  huawei: userActions.userDeleteHwpushToken,
};

/** Nobody waits longer to be signed out, whatever becomes of the notices and of what is still being sent. */
const PATIENCE_MS = 3_000;

/** This device gets no more notices for the session. Settles when the service has heard of it, or never will. */
export function giveUpPush() {
  const { sessionId } = getState().user;
  const given = unregisterFromPush((vendor, token) => dispatch(DELETE_TOKEN[vendor]({ sessionId, token })));
  return given.catch(handleError);
}

/** The session ends on this device, and the sign-in screen opens. The service is told meanwhile. */
export async function signOut() {
  const { sessionId } = getState().user;
  // The service forgets a device only for a session that stands. Else the next person would read the notices.
  const last = Promise.all([allPerformed(), giveUpPush()]);
  const patience = new Promise((resolve) => setTimeout(resolve, PATIENCE_MS));
  await whileBusy('正在登出', () => Promise.race([last, patience]));
  // Who went back meanwhile may have pressed it twice.
  if (getState().user.sessionId !== sessionId) return;
  // Whoever has signed in since has nothing to do with it.
  const onError = (answer: Envelope) => getState().user.sessionId || showErrorToast(answer);
  void dispatch(userActions.userLogout({ sessionId, onError }));
}
