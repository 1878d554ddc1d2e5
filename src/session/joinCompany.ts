import type { NamedCompany } from '@vorund/korvo-basic-model/lib/records/session';
import type { EffectAction } from '@vorund/korvo-util';
import { perform } from '../helpers/perform';
import { listOf } from '../helpers/records';
import { getState } from '../helpers/store';
import { companiesNow } from './companiesNow';

/**
 * Runs what makes a person belong to a company, and tells whether they do. Where the answer got lost, the next press
 * looks among their companies first.
 */
export async function joinCompany(
  action: EffectAction,
  isIt: (company: NamedCompany) => boolean,
  thing?: string,
) {
  let isIn = false;
  async function arrived() {
    const companies = await companiesNow();
    isIn = listOf(getState().user.myCompanyList as NamedCompany[]).some(isIt);
    return isIn ? undefined : companies;
  }
  return Boolean(await perform({ action, busy: '请稍候', arrived }, thing)) || isIn;
}
