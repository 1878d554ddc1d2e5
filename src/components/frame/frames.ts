import { type ReactElement, useSyncExternalStore } from 'react';
import { hideMessage } from '../toast';

interface Frame {
  key: string;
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
let isOpening = false;
let opened = 0;
const keyOf = (number: number) => `frame ${number}`;
const watchers = new Set<() => void>();

function change(next: typeof frames) {
  frames = next;
  for (const tell of watchers) tell();
}

/** Tells when a frame opens or closes. */
export function watchFrames(tell: () => void) {
  watchers.add(tell);
  return () => void watchers.delete(tell);
}

export const openFrames = () => frames;
export const useFrames = () => useSyncExternalStore(watchFrames, openFrames);

/** The second of two quick taps may come before the first one's frame is drawn. It opens nothing. */
function isSecondPress({ kind, label }: Omit<Frame, 'key'>) {
  const opening = isOpening && frames.find(({ key }) => key === keyOf(opened));
  return opening && opening.kind === kind && (kind === 'sheet' || opening.label === label);
}

/** Lays something over all screens. Gives what closes it, and tells whether that was still to do. */
export function openFrame(frame: Omit<Frame, 'key'>) {
  if (isSecondPress(frame)) return () => false;
  // A toast would hide the middle of a wheel.
  if (frame.kind === 'sheet') hideMessage();
  const number = ++opened;
  const key = keyOf(number);
  isOpening = true;
  setTimeout(() => {
    if (opened === number) isOpening = false;
  }, OPENING_MS);
  change([...frames, { key, ...frame }]);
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
  if (isOpening) return true;
  change(frames.slice(0, -1));
  top.onBack?.();
  return true;
}

export const closeFrames = () => change([]);
