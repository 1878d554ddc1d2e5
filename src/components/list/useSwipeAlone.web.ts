import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';

/** A hand is never quite still. */
const STILL = 10;

/** Letting go of a mouse at the end of a swipe would press the row as well. */
export function useSwipeAlone(row: RefObject<View | null>) {
  useEffect(() => {
    const element = row.current as HTMLElement | null;
    let begun = 0;
    const begin = ({ clientX }: MouseEvent) => {
      begun = clientX;
    };
    const end = (click: MouseEvent) => {
      const isByKey = click.detail === 0;
      if (!isByKey && Math.abs(click.clientX - begun) > STILL) click.stopPropagation();
    };
    element?.addEventListener('pointerdown', begin, true);
    element?.addEventListener('click', end, true);
    return () => {
      element?.removeEventListener('pointerdown', begin, true);
      element?.removeEventListener('click', end, true);
    };
  }, [row]);
}
