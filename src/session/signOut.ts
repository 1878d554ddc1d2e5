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

/** Signing out waits no longer than this for changes that are still being sent, and for the push service. */
const PATIENCE_MS = { sending: 10_000, notices: 3_000 };

const within = (ms: number, work: Promise<unknown>) =>
  Promise.race([work, new Promise((resolve) => setTimeout(resolve, ms))]);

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
  const last = [within(PATIENCE_MS.sending, allPerformed()), within(PATIENCE_MS.notices, giveUpPush())];
  await whileBusy('正在登出', () => Promise.all(last));
  // A second press, after going back meanwhile, may have ended the session already.
  if (getState().user.sessionId !== sessionId) return;
  // A failure is not shown to the next person who has signed in.
  const onError = (answer: Envelope) => getState().user.sessionId || showErrorToast(answer);
  void dispatch(userActions.userLogout({ sessionId, onError }));
}
