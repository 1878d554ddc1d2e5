import { useCallback, useEffect, useRef } from 'react';

/**
 * For readings that overlap, as when a search text changes while one runs. Of the promises given to it, only the newest
 * one's result reaches `use`, and none after the screen has closed.
 */
export function useLatest() {
  const newest = useRef(0);
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);
  return useCallback(async <T>(work: Promise<T>, use: (result: T) => void) => {
    const mine = ++newest.current;
    const result = await work;
    if (mine === newest.current && !isGone.current) use(result);
  }, []);
}
