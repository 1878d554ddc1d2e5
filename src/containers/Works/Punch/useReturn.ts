import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { AppState } from 'react-native';

/** Runs whenever the person comes back to the application while the screen is seen. */
export const useReturn = (onReturn: () => void) =>
  useFocusEffect(
    useCallback(() => {
      const listener = AppState.addEventListener('change', (state) => state === 'active' && onReturn());
      return () => listener.remove();
    }, [onReturn]),
  );
