import { useCallback, useEffect, useRef } from 'react';

/**
 * Reads what a form needs later as soon as the form opens. Gives it when asked, and reads it anew where the reading has
 * failed.
 */
export function usePrepared<T>(read: () => Promise<T | undefined>): () => Promise<T | undefined> {
  const reading = useRef<Promise<T | undefined>>(undefined);

  // biome-ignore lint/correctness/useExhaustiveDependencies: what is read never changes
  const get = useCallback(async () => {
    reading.current ??= read();
    const result = await reading.current;
    if (result === undefined) reading.current = undefined;
    return result;
  }, []);

  useEffect(() => void get(), [get]);
  return get;
}
