import { useEffect } from 'react';
import { ActivityIndicator, Platform, StyleSheet, View } from 'react-native';
import { AppText } from '../../components/AppText';
import { Button } from '../../components/Button';
import { TextButton } from '../../components/TextButton';
import { color, space, type } from '../../components/theme';
import { APP_NAME } from '../../config/settings';
import { startAt } from '../../navigation/navigation';
import { forgetSession } from '../../session/restoreSession';
import { useLaunch } from './useLaunch';

/** The launch image, while the last session is taken up. */
export function AuthLoading() {
  const { failure, isSlow, launch } = useLaunch();

  useEffect(() => {
    if (Platform.OS === 'android')
      void import('../../session/offerUpdate').then(({ offerUpdate }) => offerUpdate());
  }, []);

  return (
    <View style={styles.screen}>
      <View style={styles.mark}>
        <AppText style={styles.letter}>{APP_NAME[0]}</AppText>
      </View>
      <AppText style={styles.name}>{APP_NAME}</AppText>
      <View style={styles.below}>
        {failure ? (
          <>
            <AppText accessibilityRole="alert" style={styles.failure}>
              {failure.code} {failure.description}
            </AppText>
            <Button title="重试" onPress={launch} />
            <TextButton title="重新登录" onPress={signInAnew} />
          </>
        ) : (
          isSlow && <ActivityIndicator color={color.label} />
        )}
      </View>
    </View>
  );
}

function signInAnew() {
  forgetSession();
  startAt('LoginByPhoneNumber');
}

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
  // The mark stays where it is, whatever appears below.
  below: {
    width: '100%',
    maxWidth: 320,
    height: 160,
    marginTop: space(6),
    paddingHorizontal: space(6),
    gap: space(3),
  },
  failure: { textAlign: 'center', color: color.label },
});
