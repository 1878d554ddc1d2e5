import { useNavigation } from '@react-navigation/native';
import { type Performance, perform } from '../../helpers/perform';

/** Sends what a screen was opened for, and leaves it once the service has it. After a failure everything stays. */
export function useSendAndLeave(onSent?: () => void) {
  const navigation = useNavigation();
  return async (performance: Performance) => {
    if (!(await perform(performance))) return;
    navigation.goBack();
    onSent?.();
  };
}
