import { useNavigation } from '@react-navigation/native';
import type { PaySheetPeriod } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { useEffect, useRef } from 'react';
import { maySave, saveSheet } from './openSheet';

/** Gives what opens the columns of the open sheet. `onReturn` reads the sheet again, which has been closed by then. */
export function useSetUp(paySheetPeriod: PaySheetPeriod, onReturn: () => void) {
  const navigation = useNavigation();
  const isAway = useRef(false);
  useEffect(() =>
    navigation.addListener('focus', () => {
      if (isAway.current) onReturn();
      isAway.current = false;
    }),
  );
  return async (readOnly: boolean) => {
    // Only an open sheet can have anything to save.
    if (!readOnly && !((await maySave(paySheetPeriod.id)) && (await saveSheet(paySheetPeriod.id)))) return;
    if (!navigation.isFocused()) return;
    isAway.current = !readOnly;
    navigation.navigate('PaySheetCols', { paySheetPeriod, readOnly });
  };
}
