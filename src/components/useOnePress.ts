import { useRef } from 'react';

/** Runs one task at a time: further presses meanwhile wait for the first one's result. */
export function useOnePress<T>() {
  const running = useRef<Promise<T>>(undefined);
  return (task: () => Promise<T>): Promise<T> => {
    running.current ??= task().finally(() => {
      running.current = undefined;
    });
    return running.current;
  };
}
