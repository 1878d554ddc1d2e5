import { useNavigation } from '@react-navigation/native';
import { useId } from 'react';
import { type Performance, perform } from '../helpers/perform';

/**
 * Sends what a screen was opened for, and leaves it once the service has it. Else everything stays, and where it may have
 * arrived all the same, the next press asks first, whatever has been changed in the form.
 */
export function useSendAndLeave(onSent?: () => void) {
  const navigation = useNavigation();
  const screen = useId();
  return async (performance: Performance) => {
    if (!(await perform(performance, screen))) return;
    navigation.goBack();
    onSent?.();
  };
}
