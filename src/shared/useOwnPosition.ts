import { Accuracy, type LocationSubscription, watchPositionAsync } from 'expo-location';
import { useEffect, useState } from 'react';
import type { Point } from '../components/map/StreetMap';

const OPTIONS = { accuracy: Accuracy.High, timeInterval: 10_000, distanceInterval: 10 };

/** Follows the device while it is wanted. Unknown until the device may tell. */
export function useOwnPosition(isWanted: boolean) {
  const [position, setPosition] = useState<Point>();

  useEffect(() => {
    if (!isWanted) return setPosition(undefined);
    let isOver = false;
    let watch: LocationSubscription | undefined;
    watchPositionAsync(OPTIONS, ({ coords: { latitude, longitude } }) =>
      setPosition({ latitude, longitude }),
    ).then(
      (started) => {
        watch = started;
        if (isOver) started.remove();
      },
      (error) => console.log('[ownPosition]', error),
    );
    return () => {
      isOver = true;
      watch?.remove();
    };
  }, [isWanted]);

  return position;
}
