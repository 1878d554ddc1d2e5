import { useEffect } from 'react';
import { Platform } from 'react-native';
import { navigation } from '../navigation/navigation';

/**
 * In a browser the focus is lost with the screen that had it. A new screen begins at its title, which is read aloud to who
 * cannot see it. Back on the one below, the focus stands where it was there, which is what had opened the other: who uses
 * the keyboard goes on from there.
 */
export function useFocusReturn() {
  useEffect(() => {
    // A finger needs no focus, and an input would open the phone's keyboard.
    if (Platform.OS !== 'web' || window.matchMedia('(pointer: coarse)').matches) return;
    const depth = () => navigation.getRootState()?.index ?? 0;
    /** Of each open screen, the lowest first. */
    const focused: (HTMLElement | undefined)[] = [];
    let shown = depth();
    const note = ({ target }: FocusEvent) => {
      focused[depth()] = target as HTMLElement;
    };
    const follow = () => {
      const isBack = depth() < shown;
      const isNew = depth() > shown;
      shown = depth();
      focused.length = shown + 1;
      if (isBack) focused[shown]?.focus({ preventScroll: true });
      // An input may have taken it already.
      if (isNew && !focused[shown]) focusTitle();
    };
    window.addEventListener('focusin', note);
    const stop = navigation.addListener('state', follow);
    return () => {
      window.removeEventListener('focusin', note);
      stop();
    };
  }, []);
}

function focusTitle() {
  const title = [...document.querySelectorAll<HTMLElement>('h1[aria-level]')].at(-1);
  if (!title) return;
  title.tabIndex = -1;
  title.focus({ preventScroll: true });
}
