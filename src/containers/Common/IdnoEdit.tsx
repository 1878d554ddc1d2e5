import { idnoValidator } from '../../helpers/validators';
import type { ScreenProps } from '../../navigation/routes';
import { NumberEdit } from './NumberEdit';

export default function IdnoEdit({ route }: ScreenProps<'IdnoEdit'>) {
  const { idno, gender, idType, onDone } = route.params ?? {};
  return (
    <NumberEdit
      current={idno}
      placeholder="请输入身份证号"
      validate={(value, callback) =>
        idnoValidator({
          rule: { required: true },
          value,
          callback,
          idTypeId: idType?.id ?? undefined,
          genderId: gender?.id,
          ignoreGenderVerify: gender?.id == null,
        })
      }
      onDone={onDone}
    />
  );
}
