import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { perform } from '../helpers/perform';
import { dispatch, getState } from '../helpers/store';
import { unregisterFromPush } from '../platform/push';

const DELETE_TOKEN = {
  ios: basic.userDeleteIosToken,
  xiaomi: basic.userDeleteMipushToken,
  huawei: basic.userDeleteHwpushToken,
};

/** Whatever the service answers, the session ends on this device, and the sign-in screen opens. */
export function signOut() {
  const { sessionId } = getState().user;
  unregisterFromPush((vendor, token) => dispatch(DELETE_TOKEN[vendor]({ sessionId, token })));
  return perform({ action: basic.userLogout({ sessionId }), busy: '正在登出' });
}
