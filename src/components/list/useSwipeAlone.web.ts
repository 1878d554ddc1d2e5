import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';

type Box = RefObject<View | null>;

interface Swipe {
  openRight(): void;
  close(): void;
}

/** A hand is never quite still. */
const STILL = 10;

/**
 * Letting go of a mouse at the end of a swipe would press the row as well. The keyboard reaches what a swipe uncovers, so
 * the row opens for it.
 */
export function useSwipeAlone(row: Box, frame: Box, swipe: RefObject<Swipe | null>) {
  useEffect(() => {
    const element = row.current as HTMLElement | null;
    const around = frame.current as HTMLElement | null;
    const isUncovered = (place: EventTarget | null) =>
      place instanceof Element && !!around?.contains(place) && !element?.contains(place);
    const open = ({ target }: FocusEvent) => {
      // A finger or mouse has opened it by itself.
      if (isUncovered(target) && (target as Element).matches(':focus-visible')) swipe.current?.openRight();
    };
    const close = ({ target, relatedTarget }: FocusEvent) => {
      if (isUncovered(target) && !isUncovered(relatedTarget)) swipe.current?.close();
    };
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
    around?.addEventListener('focusin', open);
    around?.addEventListener('focusout', close);
    return () => {
      element?.removeEventListener('pointerdown', begin, true);
      element?.removeEventListener('click', end, true);
      around?.removeEventListener('focusin', open);
      around?.removeEventListener('focusout', close);
    };
  }, [row, frame, swipe]);
}
