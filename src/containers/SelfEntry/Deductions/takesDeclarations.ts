import { companyOptionsGet } from '../../../helpers/companyOptions';
import { read } from '../../../helpers/read';
import { getState } from '../../../helpers/store';

const OPTION = 'tax_zxfjkc_enable';

/** Where the company doesn't say so, no deductions are declared here. Without an answer its last one serves. */
export async function takesDeclarations() {
  const answer = await read(companyOptionsGet(OPTION), { isQuiet: true });
  const { domainOptions } = answer?.data ?? getState().system;
  return domainOptions[OPTION] === 1;
}
