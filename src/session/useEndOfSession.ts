import { useEffect, useRef } from 'react';
import { closeFrames } from '../components/frame/frames';
import { nameOfSession, useUser } from '../helpers/session';
import { navigation, startAt } from '../navigation/navigation';
import { credentials } from '../platform/credentials';
import { disposeDownloads } from '../platform/downloads';
import { removeKeysContaining } from '../platform/storage';

/** Nothing of a session stays on the device when it ends, however it ended; then someone may sign in. */
export function useEndOfSession() {
  const { sessionId } = useUser();
  const previous = useRef(sessionId);
  useEffect(() => {
    const ended = previous.current;
    previous.current = sessionId;
    // No answer given in one session acts in the next.
    if (ended && ended !== sessionId) closeFrames();
    if (!ended || sessionId) return;
    void forgetDownloads(nameOfSession(ended)).catch((error) => console.log('[endOfSession]', error));
    // A storage that cannot be cleared must not keep the old screens standing.
    void credentials
      .removeItem('sessionId')
      .catch(() => {})
      .then(openSignIn);
  }, [sessionId]);
}

/** Where it stands alone already, what was typed there stays. */
function openSignIn() {
  const routes = navigation.getRootState()?.routes;
  if (routes?.length !== 1 || routes[0].name !== 'LoginByPhoneNumber') startAt('LoginByPhoneNumber');
}

async function forgetDownloads(session: string) {
  await disposeDownloads(session);
  await removeKeysContaining(session);
}
