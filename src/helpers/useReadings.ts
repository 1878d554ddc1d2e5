import { useEffect, useState } from 'react';

export type Readings = typeof import('./readingMatch');

let loaded: Readings | undefined;

/** How names are read: half a megabyte of dictionary, which comes when a screen first asks for it. */
export function useReadings(): Readings | undefined {
  const [readings, setReadings] = useState(loaded);
  useEffect(() => {
    if (loaded) return;
    void import('./readingMatch').then((module) => {
      loaded = module;
      setReadings(module);
    });
  }, []);
  return readings;
}
