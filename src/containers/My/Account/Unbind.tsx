import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { InputPage } from '../../../components/form/InputPage';
import { readRecord } from '../../../helpers/read';
import { useUser } from '../../../helpers/session';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { useSendAndLeave } from '../../../navigation/useSendAndLeave';
import { CodeButton } from '../../../shared/verification/CodeButton';
import { useCodeRequest } from '../../../shared/verification/useCodeRequest';
import { LOGIN_WAYS } from './loginWays';

/** Takes a way to sign in off the account. */
export default function Unbind({ route }: ScreenProps<'Unbind'>) {
  const { type } = route.params;
  const { session } = useUser();
  const mobile = session?.loginMobile ?? '';
  const codeInput = useRef<TextInput>(null);
  const { token, code, setCode, request, ...codeButton } = useCodeRequest(`${type}_unbind`);
  const send = useSendAndLeave();
  useHeader({ title: `解绑${LOGIN_WAYS.find((way) => way.type === type)?.name}` });

  function askForCode() {
    codeInput.current?.focus();
    void request(mobile);
  }

  return (
    <InputPage
      isNumber
      autoFocus={false}
      __ref={(input) => {
        codeInput.current = input;
      }}
      note={`发送验证码至：${mobile}`}
      placeholder="验证码"
      value={code}
      onChange={setCode}
      action="解除绑定"
      disabled={!code || codeButton.isBusy}
      onSubmit={() =>
        void send({
          action: basic.userUnbind({ token, verificationCode: code, type }),
          busy: '请稍候',
          done: '已解绑',
          arrived: async () => {
            const now = await readRecord(basic.userGetSession());
            return now && !now.availableLoginWays?.includes(type);
          },
        })
      }
    >
      <CodeButton {...codeButton} onPress={askForCode} />
    </InputPage>
  );
}
