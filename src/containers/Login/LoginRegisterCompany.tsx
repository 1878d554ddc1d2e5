import { TextButton } from '../../components/TextButton';
import { whileBusy } from '../../components/toast';
import type { ScreenProps } from '../../navigation/routes';
import { selectMyCompany } from '../../session/selectCompany';
import { CompanyRegistrationForm } from '../../shared/CompanyRegistrationForm';

const enter = () => whileBusy('请稍候', () => selectMyCompany({ skipCheckInvite: true }));

export default function LoginRegisterCompany({ navigation }: ScreenProps<'LoginRegisterCompany'>) {
  return (
    <CompanyRegistrationForm enter={enter}>
      <TextButton
        title="企业已注册，加入企业"
        onPress={() => navigation.navigate('LoginSearchCompany')}
        textStyle={{ textAlign: 'center' }}
      />
    </CompanyRegistrationForm>
  );
}
