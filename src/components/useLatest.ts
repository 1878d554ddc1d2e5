import { useCallback, useEffect, useRef } from 'react';

/**
 * Only the newest answer counts, where a filter or a search text can change while a read runs: of the promises given to
 * it, only the last one's result reaches `use`, and none after the screen has gone.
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
