import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { useState } from 'react';
import { InputPage } from '../../../components/form/InputPage';
import { showFailure } from '../../../components/toast';
import { REGEX_LOGIN_MOBILE } from '../../../helpers/patterns';
import { read } from '../../../helpers/read';
import { noteScreen } from '../../../navigation/navigation';
import type { ScreenProps } from '../../../navigation/routes';

export default function ChangeMyMobile({ navigation }: ScreenProps<'ChangeMyMobile'>) {
  const [mobile, setMobile] = useState('');

  async function askForCode() {
    if (!REGEX_LOGIN_MOBILE.test(mobile)) return showFailure('务必输入正确的手机号');
    const action = basic.userMobileVerificationInfoGet({ type: 'mobile_change', mobile });
    const isStillHere = noteScreen();
    const answer = await read({ action, busy: '请稍候' });
    if (answer && isStillHere())
      navigation.navigate('ChangeMyMobileVerificationCode', { ...answer.data, mobile });
  }

  return (
    <InputPage
      isNumber
      placeholder="请输入新手机号"
      value={mobile}
      onChange={setMobile}
      action="下一步"
      disabled={!mobile}
      onSubmit={askForCode}
    />
  );
}
