import { StackActions } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';
import { closeTopFrame, openFrames, watchFrames } from '../components/frame/frames';
import { navigation } from '../navigation/navigation';

/** Closes what is on top, as a phone's own key does. Gives false when there is nothing left to close. */
function goBack() {
  if (closeTopFrame()) return true;
  if (!navigation.canGoBack()) return false;
  navigation.dispatch(StackActions.pop());
  return true;
}

/**
 * In a browser the back button closes the frame or screen on top, as a phone's does: each that is open has an entry of
 * the browser's history to go back from. The entries of those that close themselves serve the next ones. Gives what to
 * run when the screens change.
 */
export function useBrowserBack() {
  const entries = useRef(0);

  /** Every open screen has its entry, the one that would not close among them. */
  function keepUp() {
    if (Platform.OS !== 'web') return;
    const screens = navigation.getRootState()?.index ?? 0;
    const open = screens + openFrames().length;
    while (entries.current < open) window.history.pushState({ entries: ++entries.current }, '');
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: it works on the window and the count alone
  useEffect(() => {
    if (Platform.OS !== 'web') return;
    entries.current = window.history.state?.entries ?? 0;
    window.history.replaceState({ entries: entries.current }, '');
    const follow = ({ state }: PopStateEvent) => {
      // Somebody has typed another address.
      if (!state) return;
      const left = state.entries;
      // Quick presses come as one.
      let presses = entries.current - left;
      entries.current = left;
      if (presses < 1 || !navigation.isReady()) return;
      if (!goBack()) return window.history.go(-left - 1);
      // One by one: a screen that asks before it closes ends them.
      while (--presses > 0 && goBack());
      keepUp();
    };
    window.addEventListener('popstate', follow);
    const stopWatching = watchFrames(keepUp);
    return () => {
      window.removeEventListener('popstate', follow);
      stopWatching();
    };
  }, []);

  return keepUp;
}
