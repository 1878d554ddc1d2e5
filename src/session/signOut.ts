import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { dispatch, getState } from '../helpers/store';
import { unregisterFromPush } from '../platform/push';

const DELETE_TOKEN = {
  ios: basic.userDeleteIosToken,
  xiaomi: basic.userDeleteMipushToken,
  huawei: basic.userDeleteHwpushToken,
};

/** The session ends on this device at once, and the sign-in screen opens. The service is told meanwhile. */
export function signOut() {
  const { sessionId } = getState().user;
  unregisterFromPush((vendor, token) => dispatch(DELETE_TOKEN[vendor]({ sessionId, token })));
  void dispatch(basic.userLogout({ sessionId }));
}
