import { useState } from 'react';

export type Readings = typeof import('./readingMatch');

let loaded: Readings | undefined;

/**
 * How names are read: half a megabyte of dictionary, which comes when the person is about to type. Gives it once it is
 * there, and what to call then.
 */
export function useReadings() {
  const [readings, setReadings] = useState(loaded);
  const load = async () => {
    loaded ??= await import('./readingMatch');
    setReadings(loaded);
  };
  return [readings, load] as const;
}
