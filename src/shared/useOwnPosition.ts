import { useEffect, useState } from 'react';
import { locate } from '../platform/location';
import type { Point } from '../platform/location/coordinates';

const POLL_MS = 10_000;

/** Follows the device while it is wanted. Unknown until the device may tell. */
export function useOwnPosition(isWanted: boolean) {
  const [position, setPosition] = useState<Point>();

  useEffect(() => {
    if (!isWanted) return setPosition(undefined);
    let isOver = false;
    async function follow() {
      while (!isOver) {
        const { lat: latitude, lon: longitude } = await locate();
        if (!isOver && latitude && longitude) setPosition({ latitude, longitude });
        await new Promise((resolve) => setTimeout(resolve, POLL_MS));
      }
    }
    void follow();
    return () => {
      isOver = true;
    };
  }, [isWanted]);

  return position;
}
