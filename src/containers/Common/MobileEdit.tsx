import { mobileValidator } from '../../helpers/validators';
import type { ScreenProps } from '../../navigation/routes';
import { NumberEdit } from './NumberEdit';

export default function MobileEdit({ route }: ScreenProps<'MobileEdit'>) {
  const { mobile, onDone } = route.params ?? {};
  return (
    <NumberEdit
      current={mobile}
      placeholder="请输入手机号"
      isNumber
      validate={(value, callback) => mobileValidator({ rule: { required: true }, value, callback })}
      onDone={onDone}
    />
  );
}
