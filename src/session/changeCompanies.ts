import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import type { NamedCompany } from '@vorund/korvo-basic-model/lib/records/session';
import type { EffectAction } from '@vorund/korvo-util';
import { perform } from '../helpers/perform';
import { readList } from '../helpers/read';

interface Change {
  action: EffectAction;
  busy?: string;
  /** Whether the companies that a person belongs to show it. */
  isDone(companies: NamedCompany[]): boolean;
}

/**
 * Has a person join or leave a company, and tells whether that is done. Where the answer got lost, the next press looks at
 * their companies first.
 */
export async function changeCompanies({ action, busy = '请稍候', isDone }: Change, thing?: string) {
  let hasArrived = false;
  async function arrived() {
    const companies = await readList<NamedCompany>(basic.userMyCompanyListGet());
    hasArrived = companies !== undefined && isDone(companies);
    if (!companies || hasArrived) return;
    return `您现在的企业：${companies.map(({ name }) => name).join('、') || '无'}`;
  }
  return Boolean(await perform({ action, busy, arrived }, thing)) || hasArrived;
}
