import { NavigationContext } from '@react-navigation/native';
import { createContext, useContext, useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { followers } from '../followers';
import { ticks } from '../ticks';

let count = 0;
let isUnderway = () => false;
let newestTold = 0;
let endOfPatience: ReturnType<typeof setTimeout>;
const { follow, tellAll } = followers();

/** Told whenever a service may have changed something. */
export function noteChange() {
  count++;
  tellAll();
}

/** What has been on its way for longer holds nothing up any more, as the calculation of a large company's pay. */
const PATIENCE_MS = 60_000;

/** Told when a change begins and when it has ended. `isAnyUnderway` says whether there is another. */
export function noteUnderway(isAnyUnderway: () => boolean) {
  isUnderway = isAnyUnderway;
  newestTold = ticks();
  clearTimeout(endOfPatience);
  if (isUnderway()) endOfPatience = setTimeout(tellAll, PATIENCE_MS);
  tellAll();
}

/** Whether something is on its way that may change what is shown. */
const useIsUnderway = () =>
  useSyncExternalStore(follow, () => isUnderway() && ticks() - newestTold < PATIENCE_MS);

/** What is shown may be older than the last change: that is on its way or being read, or could not be read. */
export type Outdated = 'reading' | 'failed' | undefined;

export const OutdatedContext = createContext<{ outdated: Outdated; readAgain?(): void }>({
  outdated: undefined,
});

export function useOutdated() {
  const freshness = useContext(OutdatedContext);
  return useIsUnderway() ? { ...freshness, outdated: 'reading' as const } : freshness;
}

/** A page begins to read after this, whatever is still on its way. */
const PAGE_PATIENCE_MS = 10_000;

/** Whether all has arrived that was on its way when a page opened. */
export function useHasArrived() {
  const isUnderway = useIsUnderway();
  const [hasArrived, setArrived] = useState(!isUnderway);
  useEffect(() => {
    if (hasArrived) return;
    if (!isUnderway) return setArrived(true);
    const timer = setTimeout(() => setArrived(true), newestTold + PAGE_PATIENCE_MS - ticks());
    return () => clearTimeout(timer);
  }, [hasArrived, isUnderway]);
  return hasArrived;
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
    const unfollow = follow(check);
    const unfocus = navigation?.addListener('focus', check);
    const returning = AppState.addEventListener('change', (state) => state === 'active' && check());
    return () => {
      clearTimeout(timer);
      unfollow();
      unfocus?.();
      returning.remove();
    };
  }, [navigation, read]);
}
