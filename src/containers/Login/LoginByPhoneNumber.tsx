import { userActions } from '@vorund/korvo-basic-model/lib/userActions';
import { failureOf, getStorage, succeeded } from '@vorund/korvo-util';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, type TextInput, View } from 'react-native';
import { AppText } from '../../components/AppText';
import { Button } from '../../components/Button';
import { besideKeyboard } from '../../components/besideKeyboard';
import { CheckBox } from '../../components/form/CheckBox';
import { LargeInput } from '../../components/form/LargeInput';
import { KeyboardAwareContainer } from '../../components/KeyboardAwareContainer';
import { color, space, type } from '../../components/theme';
import { showErrorToast, showFailure, whileBusy } from '../../components/toast';
import { stageLabel } from '../../config/appConfig';
import { REGEX_LOGIN_MOBILE } from '../../helpers/patterns';
import { useUser } from '../../helpers/session';
import { run } from '../../helpers/store';
import { loadScreens } from '../../navigation/loadScreens';
import type { ScreenProps } from '../../navigation/routes';
import { terminalType, uniqueId } from '../../platform/device';
import { forgetSession } from '../../session/restoreSession';
import { CodeButton } from '../../shared/verification/CodeButton';
import { useCodeRequest } from '../../shared/verification/useCodeRequest';

export default function LoginByPhoneNumber({ navigation }: ScreenProps<'LoginByPhoneNumber'>) {
  const [mobile, setMobile] = useState('');
  const [joinsOther, setJoinsOther] = useState(false);
  const { sessionId } = useUser();
  const [signedIn, setSignedIn] = useState<string>();
  /** The session that this number has begun still stands, and needs no further code. */
  const isVerified = Boolean(sessionId) && signedIn === mobile;
  const { token, code, setCode, request, ...codeButton } = useCodeRequest();
  // A code belongs to the answer that is still to come.
  const canSignIn = mobile !== '' && ((code !== '' && !codeButton.isBusy) || isVerified);
  const mobileInput = useRef<TextInput>(null);
  const codeInput = useRef<TextInput>(null);

  useEffect(() => {
    void getStorage()
      .getItemAsync('lastLoginMobile')
      .then((last) => setMobile((typed) => typed || (last ?? '')));
    // What comes after signing in loads while the person types, not while this screen is drawn.
    const timer = setTimeout(() => void loadScreens().catch(() => {}), 500);
    return () => clearTimeout(timer);
  }, []);

  async function requestCode() {
    if (!REGEX_LOGIN_MOBILE.test(mobile)) return showFailure('务必输入正确的手机号');
    codeInput.current?.focus();
    await request(mobile);
  }

  const signIn = () =>
    whileBusy('正在登录', async () => {
      if (!isVerified && !(await verify())) return;
      if (joinsOther) navigation.navigate('LoginSearchCompany');
      else await (await loadScreens()).selectMyCompany();
    });

  /** Begins a session; a failure is told. */
  async function verify() {
    // It may be another person's. Answers that are still on their way to it are dropped with it.
    if (sessionId) forgetSession();
    const loginInfo = { deviceCode: await uniqueId(), terminalType };
    const answering = run(
      userActions.userMobileVerificationCodeLogin({ token, verificationCode: code, loginInfo }),
    );
    mobileInput.current?.blur();
    codeInput.current?.blur();
    const answer = await loadScreens().then(() => answering, failureOf);
    setCode('');
    if (!succeeded(answer)) return void showErrorToast(answer);
    // Whatever comes next would wait for a session for ever.
    if (!answer.data) return void showFailure('登录失败，请重试');
    setSignedIn(mobile);
    getStorage().setItemAsync('lastLoginMobile', mobile);
    getStorage().setItemAsync('lastLoginBy', 'mobile');
    return true;
  }

  return (
    <KeyboardAwareContainer>
      <ScrollView style={styles.screen} contentContainerStyle={styles.content} {...besideKeyboard}>
        <View style={styles.heading}>
          <AppText accessibilityRole="header" style={styles.title}>
            手机号登录
          </AppText>
          <AppText style={styles.stage}>{stageLabel()}</AppText>
        </View>
        <LargeInput
          __ref={(input) => {
            mobileInput.current = input;
          }}
          autoFocus
          value={mobile}
          onChangeText={(text) => setMobile(text ?? '')}
          placeholder="手机号"
          keyboardType="number-pad"
          autoComplete="tel"
        />
        <LargeInput
          __ref={(input) => {
            codeInput.current = input;
          }}
          value={code}
          onChangeText={(text) => setCode(text ?? '')}
          placeholder={isVerified ? '已验证' : '验证码'}
          keyboardType="number-pad"
          autoComplete="one-time-code"
          onSubmitEditing={() => canSignIn && void signIn()}
        >
          <CodeButton {...codeButton} onPress={requestCode} />
        </LargeInput>
        <View style={styles.option}>
          <CheckBox label="登录后加入其它企业" checked={joinsOther} onChange={setJoinsOther} />
        </View>
        <Button title="登录" disabled={!canSignIn} onPress={signIn} />
      </ScrollView>
    </KeyboardAwareContainer>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.surface },
  content: { paddingHorizontal: space(6), paddingTop: space(6), paddingBottom: space(10) },
  heading: { flexDirection: 'row', alignItems: 'baseline', marginBottom: space(8) },
  title: { fontSize: type.large, fontWeight: '600' },
  stage: { marginLeft: space(2), fontSize: type.small, color: color.red },
  option: { marginTop: space(3), marginBottom: space(5) },
});
