import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { getStorage, succeeded } from '@vorund/korvo-util';
import { dispatch, run } from '../helpers/store';

/** What the launch found: a session that can go on, or none. */
interface Restored {
  sessionId?: string;
  reason: string;
}

/** A protected storage that cannot be read counts as empty: the person signs in again. */
export const storedSessionId = () =>
  getStorage()
    .getItemAsync('sessionId')
    .catch(() => null);

/** Takes up the session that was kept at the last sign-in, if it still names a company and a role. */
export async function restoreSession(sessionId: string | null): Promise<Restored> {
  if (!sessionId) return { reason: 'sessionId not found' };
  if (!succeeded(await run(basic.userAutoLogin({ sessionId })))) return forget('userAutoLogin error');
  const answer = await run(basic.userGetSession({ sessionId }));
  if (!succeeded(answer)) return forget('userGetSession error');
  if (!answer.data?.cid || !answer.data.roleId) return forget('userGetSession no cid or roleId');
  return { sessionId, reason: 'auto login success' };
}

function forget(reason: string): Restored {
  getStorage().removeItemAsync('sessionId');
  dispatch(basic.userUpdateState({ sessionId: null, session: null }));
  return { reason };
}
