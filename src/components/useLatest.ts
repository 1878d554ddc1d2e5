import { useCallback, useEffect, useRef } from 'react';

/**
 * Only the newest answer counts, where a filter or a search text can change while a read runs: of the promises given to
 * it, only the last one's result reaches `use`, and none after the screen has gone.
 */
export function useLatest() {
  const newest = useRef(0);
  useEffect(
    () => () => {
      newest.current = -1;
    },
    [],
  );
  return useCallback(async <T>(work: Promise<T>, use: (result: T) => void) => {
    if (newest.current < 0) return;
    const mine = ++newest.current;
    const result = await work;
    if (mine === newest.current) use(result);
  }, []);
}
