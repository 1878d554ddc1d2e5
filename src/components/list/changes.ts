import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';

let count = 0;
const listeners = new Set<() => void>();

/** Told whenever a service may have changed something. */
export function noteChange() {
  count++;
  for (const tell of listeners) tell();
}

/** Reads again after a change: at once while the screen is in sight, else when one returns to it. */
export function useReadAgain(read: () => Promise<unknown>) {
  const navigation = useContext(NavigationContext);
  const seen = useRef(count);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    function check() {
      clearTimeout(timer);
      // Who leaves the screen with the change has left by then.
      timer = setTimeout(() => {
        if (seen.current === count || !navigation?.isFocused()) return;
        seen.current = count;
        void read();
      });
    }
    listeners.add(check);
    const unfollow = navigation?.addListener('focus', check);
    return () => {
      clearTimeout(timer);
      listeners.delete(check);
      unfollow?.();
    };
  }, [navigation, read]);
}
