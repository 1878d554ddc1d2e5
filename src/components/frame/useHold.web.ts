import { type RefObject, useEffect, useLayoutEffect } from 'react';
import type { View } from 'react-native';
import { closeTopFrame } from './frames';

type Box = RefObject<View | null>;
const elementOf = (box: Box) => box.current as HTMLElement | null;

/** While a frame is open Escape closes it, and the focus stays out of the screens. Then it is where it was before. */
export function useHold(isOpen: boolean, screens: Box) {
  useLayoutEffect(() => {
    const below = elementOf(screens);
    if (!isOpen || !below) return;
    const before = document.activeElement;
    const follow = ({ key }: KeyboardEvent) => void (key === 'Escape' && closeTopFrame());
    below.inert = true;
    window.addEventListener('keydown', follow);
    return () => {
      window.removeEventListener('keydown', follow);
      below.inert = false;
      // A moment later, as React tells no component of a focus that moves while it updates the page.
      if (before instanceof HTMLElement) queueMicrotask(() => before.focus({ preventScroll: true }));
    };
  }, [isOpen, screens]);
}

/** The focus goes to the first wheel of a new frame, else to the frame itself. */
export function useFocus(frame: Box) {
  useEffect(() => {
    const element = elementOf(frame);
    (element?.querySelector<HTMLElement>('[role=slider]') ?? element)?.focus({ preventScroll: true });
  }, [frame]);
}
