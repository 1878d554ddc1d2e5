import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { TextButton } from '../../components/TextButton';
import type { ScreenProps } from '../../navigation/routes';
import { selectMyCompany } from '../../session/selectCompany';
import { CompanyRegistrationForm, type NewCompany } from '../../shared/CompanyRegistrationForm';
import { runSteps } from './runSteps';

export default function LoginRegisterCompany({ navigation }: ScreenProps<'LoginRegisterCompany'>) {
  async function register(company: NewCompany) {
    const waiting = await runSteps(basic.userCompanyRegist({ company }));
    if (waiting !== undefined) await selectMyCompany({ waiting, skipCheckInvite: true });
  }

  return (
    <CompanyRegistrationForm onSubmit={register}>
      <TextButton
        title="企业已注册，加入企业"
        onPress={() => navigation.navigate('LoginSearchCompany')}
        textStyle={{ textAlign: 'center' }}
      />
    </CompanyRegistrationForm>
  );
}
