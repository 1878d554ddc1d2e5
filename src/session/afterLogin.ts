import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import { dispatch } from '../helpers/store';
import { registerForPush } from '../platform/push';

const SAVE_TOKEN = {
  ios: basic.userSaveIosToken,
  xiaomi: basic.userSaveMipushToken,
  huawei: basic.userSaveHwpushToken,
};

/** What a session needs once it has a company and a role. Failures are only logged. */
export function postLoginFlow(sessionId?: string | null) {
  if (typeof sessionId !== 'string') return;
  registerForPush((vendor, token) => dispatch(SAVE_TOKEN[vendor]({ sessionId, token })));
  dispatch(basic.imXmppConnect({ sessionId }));
  dispatch(hr.addressBookPrimaryGet({ sessionId }));
}
