import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import { read } from '../../../helpers/read';

const OPTION = 'tax_zxfjkc_enable';

/** Where the company doesn't say so, no deductions are declared here. */
export async function takesDeclarations() {
  const action = hr.systemOptionValueBatchGet({ optionItemList: [{ type: 'domain', optionId: OPTION }] });
  const answer = await read(action, { isQuiet: true });
  return answer?.data?.domainOptions[OPTION] === 1;
}
