import { readCompanyOptions } from '../../../helpers/companyOptions';

const OPTION = 'tax_zxfjkc_enable';

/** Where the company doesn't say so, no deductions are declared here. */
export async function takesDeclarations() {
  const options = await readCompanyOptions(OPTION);
  return options[OPTION] === 1;
}
