import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { getStorage } from '@vorund/korvo-util';
import { useState } from 'react';
import { InputPage } from '../../../components/form/InputPage';
import { perform } from '../../../helpers/perform';
import { readRecord } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';

type Props = ScreenProps<'ChangeMyMobileVerificationCode'>;

export default function ChangeMyMobileVerificationCode({ navigation, route }: Props) {
  const { token, mobile } = route.params;
  const [verificationCode, setCode] = useState(route.params.code ?? '');

  async function change() {
    const changed = await perform({
      action: basic.userMobileChange({ token, verificationCode, mobile }),
      busy: '请稍候',
      done: '更改成功',
      arrived: async () => {
        const session = await readRecord(basic.userGetSession());
        return session && (session.loginMobile === mobile || `当前手机号是 ${session.loginMobile}`);
      },
    });
    if (!changed) return;
    // The next sign-in begins with it.
    getStorage().setItemAsync('lastLoginMobile', mobile);
    if (navigation.isFocused()) navigation.popTo('MyAccount');
  }

  return (
    <InputPage
      isNumber
      heading="输入验证码"
      note={`验证码已发至：${mobile}`}
      placeholder="验证码"
      value={verificationCode}
      onChange={setCode}
      action="完成"
      disabled={!verificationCode}
      onSubmit={change}
    />
  );
}
