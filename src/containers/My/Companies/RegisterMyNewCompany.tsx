import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { useId, useState } from 'react';
import { perform } from '../../../helpers/perform';
import { enterNewCompany } from '../../../session/enterNewCompany';
import { CompanyRegistrationForm, type NewCompany } from '../../../shared/CompanyRegistrationForm';
import { companiesNow } from './companiesNow';

/** A further company, for who has one already. */
export default function RegisterMyNewCompany() {
  const screen = useId();
  const [isRegistered, setRegistered] = useState(false);

  /** Where only the way into the new company failed, it is not registered again. */
  async function submit(company: NewCompany) {
    const action = basic.userCompanyRegist({ company });
    const performance = { action, busy: '请稍候', arrived: companiesNow };
    if (!isRegistered && !(await perform(performance, screen))) return;
    setRegistered(true);
    await enterNewCompany();
  }

  return <CompanyRegistrationForm onSubmit={submit} />;
}
