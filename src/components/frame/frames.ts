import { type ReactElement, useSyncExternalStore } from 'react';
import { followers } from '../followers';
import { ticks } from '../ticks';
import { hideMessage } from '../toast';

interface Frame {
  key: number;
  openedAt: number;
  /** A sheet comes from below and goes with a press beside it. A dialog, in the middle, waits for its answer. */
  kind: 'sheet' | 'dialog';
  /** What it is about, for who cannot see it. */
  label?: string;
  content: ReactElement;
  /** Runs when the person goes back from it. */
  onBack?(): void;
}

const OPENING_MS = 300;

let frames: readonly Frame[] = [];
let lastKey = 0;
const { follow, tellAll } = followers();

function change(next: typeof frames) {
  frames = next;
  tellAll();
}

/** Tells when a frame opens or closes. */
export const watchFrames = follow;

export const openFrames = () => frames;
export const useFrames = () => useSyncExternalStore(watchFrames, openFrames);

const isOpening = ({ openedAt }: Frame) => ticks() - openedAt < OPENING_MS;

/** Lays something over all screens. Gives what closes it, and tells whether that was still to do. */
export function openFrame(frame: Omit<Frame, 'key' | 'openedAt'>) {
  const { kind, label } = frame;
  const top = frames.at(-1);
  // The second of two quick taps may come before the first one's frame is drawn.
  const isSame = top?.kind === kind && (kind === 'sheet' || top.label === label);
  if (isSame && isOpening(top)) {
    // A promise that waits for its answer would never settle.
    frame.onBack?.();
    return () => false;
  }
  // A toast would hide the middle of a wheel.
  if (kind === 'sheet') hideMessage();
  const key = ++lastKey;
  change([...frames, { key, openedAt: ticks(), ...frame }]);
  return () => {
    const others = frames.filter((one) => one.key !== key);
    const isFirst = others.length < frames.length;
    if (isFirst) change(others);
    return isFirst;
  };
}

/**
 * Goes back from the frame on top. Gives false when none is open. One that is just opening stays: the first of several
 * quick presses may have opened a question, which the others must not close.
 */
export function closeTopFrame() {
  const top = frames.at(-1);
  if (!top) return false;
  if (isOpening(top)) return true;
  change(frames.slice(0, -1));
  top.onBack?.();
  return true;
}

/** Goes back from them all, as if each had been closed without an answer. */
export function closeFrames() {
  const closed = frames;
  change([]);
  for (const { onBack } of closed) onBack?.();
}
