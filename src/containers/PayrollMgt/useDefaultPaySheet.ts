import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { companyOptionsGet } from '../../helpers/companyOptions';
import { read } from '../../helpers/read';
import { useStore } from '../../helpers/store';
import { payOrgAudit } from './audit';

/**
 * Which pay sheet is the company's default one, once that is known. It is read with `others` of the company's options; after a
 * failure again when the screen comes back into sight.
 */
export function useDefaultPaySheet(...others: string[]) {
  const isRead = useRef(false);
  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: a screen always asks for the same
    useCallback(() => {
      if (isRead.current) return;
      const action = companyOptionsGet(...others, 'default_pay_sheet_id');
      void read({ action, audit: payOrgAudit('加载配置数据') }).then((answer) => {
        isRead.current ||= Boolean(answer);
      });
    }, []),
  );
  return useStore(({ system }) => system.domainOptions.default_pay_sheet_id);
}
