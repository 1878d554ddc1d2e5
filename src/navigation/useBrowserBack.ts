import { useEffect, useRef } from 'react';
import { Platform } from 'react-native';
import { navigation } from './navigation';

/**
 * In a browser the back button closes the screen on top, as a phone's does: while there is one to close, an entry of
 * the browser's history waits to be gone back from. Gives what to run when the screens change.
 */
export function useBrowserBack() {
  const isWaiting = useRef(false);

  useEffect(() => {
    if (Platform.OS !== 'web') return;
    const goBack = () => {
      isWaiting.current = false;
      if (navigation.isReady() && navigation.canGoBack()) navigation.goBack();
    };
    window.addEventListener('popstate', goBack);
    return () => window.removeEventListener('popstate', goBack);
  }, []);

  return () => {
    if (Platform.OS !== 'web' || isWaiting.current || !navigation.canGoBack()) return;
    window.history.pushState(null, '');
    isWaiting.current = true;
  };
}
