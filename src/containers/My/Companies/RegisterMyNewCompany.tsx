import { enterNewCompany } from '../../../session/enterNewCompany';
import { CompanyRegistrationForm } from '../../../shared/CompanyRegistrationForm';

/** A further company, for who has one already. */
export default function RegisterMyNewCompany() {
  return <CompanyRegistrationForm enter={enterNewCompany} />;
}
