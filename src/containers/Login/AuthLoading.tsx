import { useEffect } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { AppText } from '../../components/AppText';
import { color, space, type } from '../../components/theme';
import { APP_NAME } from '../../config/settings';
import { loadScreens } from '../../navigation/loadScreens';
import { navigation, startAt } from '../../navigation/navigation';
import { hideSplash } from '../../platform/splash';
import { postLoginFlow } from '../../session/afterLogin';
import { restoreSession, storedSessionId } from '../../session/restoreSession';

const SPLASH_MS = 2000;

/** The launch image, while the last session is taken up. */
export function AuthLoading() {
  useEffect(() => {
    void launch();
    if (Platform.OS === 'android')
      void import('../../session/offerUpdate').then(({ offerUpdate }) => offerUpdate());
  }, []);

  return (
    <View style={styles.screen}>
      <View style={styles.mark}>
        <AppText style={styles.letter}>{APP_NAME[0]}</AppText>
      </View>
      <AppText style={styles.name}>{APP_NAME}</AppText>
    </View>
  );
}

const log = (text: string) => console.log(`[AuthLoading _bootstrapAsync] ${text}`);

async function launch() {
  const stored = await storedSessionId();
  let isPending = true;
  const shown = new Promise<void>((resolve) => setTimeout(resolve, SPLASH_MS)).then(() => {
    log('invoke setTimeout');
    isPending = false;
    hideSplash();
  });
  const isLoaded =
    stored &&
    loadScreens().then(
      () => true,
      () => false,
    );
  const restored = await restoreSession(stored);
  const sessionId = (await isLoaded) ? restored.sessionId : undefined;
  log(`${restored.reason}, ${isPending ? 'pending flash screen' : goal(sessionId)}`);
  if (isPending) {
    await shown;
    log(`setTimeout, ${goal(sessionId)}`);
  }
  // A session that the service ended meanwhile has led to the sign-in screen already.
  if (navigation.getRootState()?.routes[0].name !== 'AuthLoading') return;
  if (sessionId) postLoginFlow(sessionId);
  startAt(sessionId ? 'App' : 'LoginByPhoneNumber');
}

const goal = (sessionId?: string) => `navigate to ${sessionId ? 'App' : 'Login'}`;

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: color.surface },
  mark: {
    width: 72,
    height: 72,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.blue,
  },
  letter: { fontSize: 40, fontWeight: '700', color: color.surface },
  name: { marginTop: space(4), fontSize: type.title, fontWeight: '600' },
});
