import type { Session } from '@vorund/korvo-basic-model/lib/records/session';
import { shallowEqual, useSelector } from 'react-redux';

interface State {
  user?: { sessionId?: string | null; session?: Session | null };
  router?: { activeTabKey?: string | null };
}

/** Who is signed in, for screens. */
export const mapUserToProps = ({ user, router }: State) => ({
  sessionId: user?.sessionId,
  session: user?.session,
  activeTabKey: router?.activeTabKey,
});

export const useUser = () => useSelector(mapUserToProps, shallowEqual);
