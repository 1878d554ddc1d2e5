import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import { type Envelope, getStorage, SESSION_INVALID } from '@vorund/korvo-util';
import { showAlert } from '../components/showAlert';
import { dispatch, getState } from '../helpers/store';
import { registerForPush } from '../platform/push';

const SAVE_TOKEN = {
  ios: basic.userSaveIosToken,
  xiaomi: basic.userSaveMipushToken,
  huawei: basic.userSaveHwpushToken,
};

/** What a session needs once it has a company and a role. Failures are only logged. */
export function postLoginFlow() {
  const { sessionId } = getState().user;
  if (!sessionId) return;
  registerForPush((vendor, token) => dispatch(SAVE_TOKEN[vendor]({ sessionId, token })));
  joinColleagues();
}

/** What a session needs in each company: its chat, and who works there. */
export function joinColleagues() {
  const { sessionId } = getState().user;
  if (sessionId) getStorage().setItemAsync('sessionId', sessionId);
  dispatch(basic.imXmppConnect({ sessionId, onError: tellEnd }));
  dispatch(hr.addressBookPrimaryGet({ sessionId }));
}

/** Nothing of the former company goes on, or is shown, once the session is on its way to another company or role. */
export function leaveCompany() {
  // Opened anew meanwhile, the client would show the former company while a slow service still goes on to the other.
  getStorage().removeItemAsync('sessionId');
  dispatch(basic.imXmppDisconnect());
  dispatch(basic.userUpdateState({ session: null }));
}

/** Another device has ended the session. The reason stays on the screen until it is read. */
function tellEnd({ code, description }: Envelope) {
  if (code === SESSION_INVALID) showAlert('您已退出登录', description ?? undefined);
}
