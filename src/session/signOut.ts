import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import type { Envelope } from '@vorund/korvo-util';
import { showErrorToast } from '../components/toast';
import { dispatch, getState } from '../helpers/store';
import { unregisterFromPush } from '../platform/push';

const DELETE_TOKEN = {
  ios: basic.userDeleteIosToken,
  xiaomi: basic.userDeleteMipushToken,
  huawei: basic.userDeleteHwpushToken,
};

/** This device gets no more notices for the session. */
export function giveUpPush() {
  const { sessionId } = getState().user;
  unregisterFromPush((vendor, token) => dispatch(DELETE_TOKEN[vendor]({ sessionId, token })));
}

/** The session ends on this device at once, and the sign-in screen opens. The service is told meanwhile. */
export function signOut() {
  const { sessionId } = getState().user;
  giveUpPush();
  // Whoever has signed in since has nothing to do with it.
  const onError = (answer: Envelope) => getState().user.sessionId || showErrorToast(answer);
  void dispatch(basic.userLogout({ sessionId, onError }));
}
