import { userActions } from '@vorund/korvo-basic-model/lib/userActions';
import { type Envelope, getStorage, SESSION_INVALID, succeeded } from '@vorund/korvo-util';
import { dispatch, run } from '../helpers/store';

/** What the launch found: a session that can go on, none, or a failure, after which there may still be one. */
interface Restored {
  sessionId?: string;
  failure?: Envelope;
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
  const renewed = await run(userActions.userAutoLogin({ sessionId }));
  if (!succeeded(renewed)) return failed(renewed, 'userAutoLogin error');
  const answer = await run(userActions.userGetSession({ sessionId }));
  if (!succeeded(answer)) return failed(answer, 'userGetSession error');
  if (answer.data?.cid && answer.data.roleId) return { sessionId, reason: 'auto login success' };
  forgetSession();
  return { reason: 'userGetSession no cid or roleId' };
}

/** Only the service can say that a session has ended. A lost network or a busy server costs nobody another code. */
function failed(failure: Envelope, reason: string): Restored {
  if (failure.code === SESSION_INVALID) forgetSession();
  return { failure, reason };
}

export function forgetSession() {
  getStorage().removeItemAsync('sessionId');
  dispatch(userActions.userUpdateState({ sessionId: null, session: null }));
}
