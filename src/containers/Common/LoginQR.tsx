import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppText } from '../../components/AppText';
import { Button } from '../../components/Button';
import { IconLoginConfirm } from '../../components/icons';
import { TextButton } from '../../components/TextButton';
import { color, space, type } from '../../components/theme';
import { showSuccess } from '../../components/toast';
import { APP_NAME } from '../../config/settings';
import { perform } from '../../helpers/perform';
import type { ScreenProps } from '../../navigation/routes';

/** Lets a desktop in that showed its code to the phone. */
export default function LoginQR({ navigation, route }: ScreenProps<'LoginQR'>) {
  const [isBusy, setBusy] = useState(false);
  const { bottom } = useSafeAreaInsets();

  async function confirm() {
    setBusy(true);
    const answer = await perform({
      action: basic.userQrCodeLogin({ token: route.params?.token ?? '' }),
    });
    setBusy(false);
    if (!answer) return;
    if (navigation.isFocused()) navigation.goBack();
    // It was cancelled too late, which has to be told.
    else showSuccess('PC 已登录');
  }

  return (
    <View style={[styles.screen, { paddingBottom: bottom + space(6) }]}>
      <View style={styles.picture}>
        <IconLoginConfirm />
        <AppText style={styles.title}>{APP_NAME} PC 登录确认</AppText>
      </View>
      <Button title="登录" kind="plain" busy={isBusy} onPress={confirm} style={styles.button} />
      <View style={styles.cancel}>
        <TextButton title="取消登录" textStyle={styles.cancelText} onPress={navigation.goBack} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: space(6), backgroundColor: color.surface },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: space(4), fontSize: type.title },
  button: { borderWidth: 1, borderColor: color.blue },
  cancel: { marginTop: space(2), alignItems: 'center' },
  cancelText: { color: color.label },
});
