import { type Envelope, failureOf, SESSION_INVALID } from '@vorund/korvo-util';
import { useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { showErrorToast } from '../../components/toast';
import { appConfig } from '../../config/appConfig';
import { loadScreens } from '../../navigation/loadScreens';
import { navigation, startAt } from '../../navigation/navigation';
import { hideSplash } from '../../platform/splash';
import { restoreSession, storedSessionId } from '../../session/restoreSession';

const IMAGE_MS = 2000;

const log = (text: string) => console.log(`[AuthLoading _bootstrapAsync] ${text}`);

/**
 * An iPhone sold in China asks at the very first request whether there may be any, and lets that one fail. So it asks now, when
 * nobody needs an answer, and not when the person wants a code.
 */
const askForNetwork = () => void fetch(appConfig.AUTH_HOST, { method: 'HEAD' }).catch(() => {});

const goal = (sessionId?: string) => `navigate to ${sessionId ? 'App' : 'Login'}`;

/** Takes up the last session and opens the first screen, or tells what is in the way. */
export function useLaunch() {
  const [failure, setFailure] = useState<Envelope>();
  const [isSlow, setSlow] = useState(false);
  const image = useRef<{ isOver: boolean; end: Promise<void> }>(undefined);

  /** The launch image stays for a while, however fast the service is. */
  function holdImage() {
    const end = new Promise<void>((resolve) => setTimeout(resolve, IMAGE_MS)).then(() => {
      log('invoke setTimeout');
      held.isOver = true;
      setSlow(true);
      hideSplash();
    });
    const held = { isOver: false, end };
    return held;
  }

  async function launch() {
    setFailure(undefined);
    const stored = await storedSessionId();
    if (!stored && Platform.OS === 'ios') askForNetwork();
    image.current ??= holdImage();
    const loading = stored ? loadScreens().then(() => undefined, failureOf) : undefined;
    const { sessionId, reason, ...restored } = await restoreSession(stored);
    const obstacle = restored.failure ?? (sessionId ? await loading : undefined);
    if (obstacle && obstacle.code !== SESSION_INVALID) {
      log(`${reason}, waiting for another try`);
      return setFailure(obstacle);
    }
    const { isOver, end } = image.current;
    log(`${reason}, ${isOver ? goal(sessionId) : 'pending flash screen'}`);
    if (!isOver) {
      await end;
      log(`setTimeout, ${goal(sessionId)}`);
    }
    if (obstacle) showErrorToast(obstacle);
    // A session that the service ended meanwhile has led to the sign-in screen already.
    if (navigation.getRootState()?.routes[0].name !== 'AuthLoading') return;
    if (sessionId) (await loadScreens()).postLoginFlow();
    startAt(sessionId ? 'App' : 'LoginByPhoneNumber');
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: there is one launch
  useEffect(() => void launch(), []);

  return { failure, isSlow, launch };
}
