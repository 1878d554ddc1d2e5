import { pathToFileURL } from 'node:url';
import Provider from '@ant-design/react-native/es/provider';
import { expect, jest, test } from '@jest/globals';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { uploadFile } from '@vorund/korvo-basic-model/lib/uploadFile';
import { authApi, ossApi } from '@vorund/korvo-ws-api';
import { Animated, DeviceEventEmitter, Dimensions, StyleSheet, TextInput } from 'react-native';
import { answerTo } from '../src/components/ask';
import { KeyboardAwareContainer } from '../src/components/KeyboardAwareContainer';
import { showFailure } from '../src/components/toast';
import { appConfig } from '../src/config/appConfig';
import { credentials } from '../src/platform/credentials';

jest.setTimeout(30_000);

async function sessionOf(mobile: string) {
  const { data } = await authApi.plfuserMobileVerificationInfoGet({ mobile });
  const { token, code: verificationCode } = data as Record<string, string>;
  return (await authApi.plfuserMobileVerificationCodeLogin({ token, verificationCode })).data;
}

test('a picture reaches the service', async () => {
  authApi.setHost(appConfig.AUTH_HOST);
  ossApi.setHost(appConfig.OSS_HOST);
  const file = { uri: pathToFileURL('docs/screens.png').href, type: 'image/png', name: '发票.png' };
  const sessionId = await sessionOf('13800000002');
  expect(await uploadFile({ sessionId, file })).toMatchObject({ code: '2000', data: { name: file.name } });
});

test('what an earlier installation left in the keychain signs nobody in', async () => {
  await credentials.setItem('sessionId', 'of somebody else');
  expect(await credentials.getItem('sessionId')).toBe('of somebody else');
  await AsyncStorage.clear();
  expect(await credentials.getItem('sessionId')).toBeNull();
});

test('what is told while somebody types stands above the keyboard', () => {
  render(
    <Provider>
      <KeyboardAwareContainer />
    </Provider>,
  );
  const top = 452;
  DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: top, height: 300 } });
  act(() => showFailure('务必录入'));
  let box = screen.getByText('务必录入').parent;
  while (box && !StyleSheet.flatten(box.props.style)?.height) box = box.parent;
  expect(StyleSheet.flatten(box?.props.style)?.height).toBeLessThanOrEqual(top);
});

test('the input that is typed into stays above the keyboard, however both grow', () => {
  const [screen, bar] = [800, 48];
  const input = { top: 600, height: 44 };
  let shift = 0;
  const timing = (_: unknown, { toValue }: { toValue: number }) => ({
    start() {
      shift = toValue;
    },
  });
  jest.spyOn(Animated, 'timing').mockImplementation(timing as never);
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 360, height: screen, scale: 2, fontScale: 1 });
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({
    measureInWindow: (tell: (...box: number[]) => void) => tell(0, input.top + shift, 300, input.height),
    measureLayout: (_: unknown, tell: (...box: number[]) => void) => tell(0, input.top, 300, input.height),
  } as never);
  const native = require('@react-native/jest-preset/jest/MockNativeMethods').default;
  native.measureInWindow.mockImplementation((tell: (...box: number[]) => void) => tell(0, 0, 360, screen));

  const { getByLabelText } = render(
    <KeyboardAwareContainer>
      <TextInput multiline accessibilityLabel="批注" />
    </KeyboardAwareContainer>,
  );
  for (const top of [452, 410]) {
    // Android tells the keyboard's height without the bar of buttons below it.
    const endCoordinates = { screenX: 0, screenY: top, width: 360, height: screen - top - bar };
    DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates });
    expect(input.top + input.height + shift).toBeLessThanOrEqual(top);
    input.height += 66;
    fireEvent(getByLabelText('批注'), 'change');
    expect(input.top + input.height + shift).toBeLessThanOrEqual(top);
  }
});

test('who asks what is being asked already does not wait for ever', async () => {
  const ask = () => answerTo('继续保存吗？', undefined, { text: '取消' });
  void ask();
  expect(await ask()).toBeUndefined();
});
