import type { Session } from '@vorund/korvo-basic-model/lib/records/session';
import { shallowEqual, useSelector } from 'react-redux';
import { v5 } from 'uuid';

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

/** What stands for a session in the names of files and keys, which others may read. Its id would let them in. */
export const nameOfSession = (sessionId?: string | null) => v5(sessionId ?? '', v5.URL);
