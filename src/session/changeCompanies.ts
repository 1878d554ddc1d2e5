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

/** Has a person join or leave a company. Where the answer got lost, the next press looks at their companies first. */
export const changeCompanies = ({ action, busy = '请稍候', isDone }: Change, thing?: string) =>
  perform(
    {
      action,
      busy,
      async arrived() {
        const companies = await readList<NamedCompany>(basic.userMyCompanyListGet());
        const names = companies?.map(({ name }) => name).join('、');
        return companies && (isDone(companies) || `您现在的企业：${names || '无'}`);
      },
    },
    thing,
  );
