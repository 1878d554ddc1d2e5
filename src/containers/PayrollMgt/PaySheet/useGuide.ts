import { useNavigation } from '@react-navigation/native';
import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import { useCallback } from 'react';
import { read } from '../../../helpers/read';
import { getState } from '../../../helpers/store';
import { payOrgAudit } from '../audit';

const LEARNT = '1';

/** Opens the guide to pay sheets in a company's first month, until it has been finished once. */
export function useGuide() {
  const navigation = useNavigation();
  return useCallback(
    async (onDone: () => void) => {
      const flag = await read(
        {
          action: payroll.sysUserCookiesGet({ varId: 'PAYROLL_LEARN_FLAG_MB' }),
          audit: payOrgAudit('获取是否学过缓存'),
        },
        { isQuiet: true },
      );
      const { system, payOrg, paySheetCache } = getState();
      // Identical on purpose, unlike other ids: a text beside a number opens no guide.
      const isDefault =
        system.domainOptions.default_pay_sheet_id === paySheetCache.openData.paySheetPeriod?.paySheetId;
      const isFirst = payOrg.payMonthList?.length === 1;
      if (!flag || flag.data?.varValue === LEARNT || !isDefault || !isFirst || !navigation.isFocused())
        return;
      navigation.navigate('PayrollLearn', { onDone });
    },
    [navigation],
  );
}
