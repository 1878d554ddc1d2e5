import { type NavigationState, StackActions } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';
import { navigation } from '../navigation/navigation';

/**
 * In a browser the back button closes the screen on top, as a phone's does: every open screen has an entry of the
 * browser's history to go back from. The entries of screens that close themselves serve the next ones. Gives what to
 * run when the screens change.
 */
export function useBrowserBack() {
  const entries = useRef(0);

  /** Every open screen has its entry, the one that would not close among them. */
  function keepUp(screens?: NavigationState) {
    if (Platform.OS !== 'web' || !screens) return;
    while (entries.current < screens.index) window.history.pushState({ entries: ++entries.current }, '');
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: it works on the window and the count alone
  useEffect(() => {
    if (Platform.OS !== 'web') return;
    entries.current = window.history.state?.entries ?? 0;
    const follow = ({ state }: PopStateEvent) => {
      const left = state?.entries ?? 0;
      // Quick presses come as one.
      const presses = entries.current - left;
      entries.current = left;
      if (presses < 1 || !navigation.isReady()) return;
      if (navigation.canGoBack()) {
        navigation.dispatch(StackActions.pop(presses));
        keepUp(navigation.getRootState());
      } else window.history.go(-left - 1);
    };
    window.addEventListener('popstate', follow);
    return () => window.removeEventListener('popstate', follow);
  }, []);

  return keepUp;
}
