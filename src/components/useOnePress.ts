import { useRef } from 'react';

/** Runs one task at a time: presses that come meanwhile get what comes of the first. */
export function useOnePress<T>() {
  const running = useRef<Promise<T>>(undefined);
  return (task: () => Promise<T>): Promise<T> => {
    running.current ??= task().finally(() => {
      running.current = undefined;
    });
    return running.current;
  };
}
