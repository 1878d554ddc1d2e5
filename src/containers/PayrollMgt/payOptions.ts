import { useEffect } from 'react';
import { companyOptionsGet } from '../../helpers/companyOptions';
import { read } from '../../helpers/read';
import { useStore } from '../../helpers/store';
import { payOrgAudit } from './audit';

/** Reads what the company has decided about its pay. Gives which pay sheet is the default one, once that is known. */
export function useDefaultPaySheet(...others: string[]) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a screen always asks for the same
  useEffect(() => {
    void read({
      action: companyOptionsGet(...others, 'default_pay_sheet_id'),
      audit: payOrgAudit('加载配置数据'),
    });
  }, []);
  return useStore(({ system }) => system.domainOptions.default_pay_sheet_id);
}
