import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { useState } from 'react';
import { InputPage } from '../../../components/form/InputPage';
import type { ScreenProps } from '../../../navigation/routes';
import { useSendAndLeave } from '../../../navigation/useSendAndLeave';

export default function MyFullNameChange({ route }: ScreenProps<'MyFullNameChange'>) {
  const [fullname, setFullname] = useState(route.params.fullName ?? '');
  const send = useSendAndLeave();
  return (
    <InputPage
      placeholder="请输入昵称"
      value={fullname}
      onChange={setFullname}
      action="保存昵称"
      onSubmit={() =>
        void send({
          action: basic.userFullnameUpdate({ fullname }),
          busy: '正在修改',
          // Twice does no harm.
          arrived: async () => false,
        })
      }
    />
  );
}
