import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';
import { AppState } from 'react-native';

let count = 0;
const listeners = new Set<() => void>();

/** Told whenever a service may have changed something. */
export function noteChange() {
  count++;
  for (const tell of listeners) tell();
}

/** Another day is a change too: what was read before midnight tells of another "today". */
const newest = () => `${count} ${new Date().toDateString()}`;

/** Reads again after a change: at once while the screen is in sight, else when one returns to it. */
export function useReadAgain(read: () => Promise<unknown>) {
  const navigation = useContext(NavigationContext);
  const seen = useRef(newest());

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    function check() {
      clearTimeout(timer);
      // A moment later, as many a screen closes after its change and need not read any more.
      timer = setTimeout(() => {
        if (seen.current === newest() || !navigation?.isFocused()) return;
        seen.current = newest();
        void read();
      });
    }
    listeners.add(check);
    const unfollow = navigation?.addListener('focus', check);
    const returning = AppState.addEventListener('change', (state) => state === 'active' && check());
    return () => {
      clearTimeout(timer);
      listeners.delete(check);
      unfollow?.();
      returning.remove();
    };
  }, [navigation, read]);
}
