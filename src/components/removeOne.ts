import { ticks } from './ticks';

const ONE_PRESS_MS = 400;

let removed = 0;

/**
 * Removes one of several things, and only one for a double tap: the next thing moves under the finger, where the second
 * tap would remove it too.
 */
export function removeOne(remove: () => void) {
  if (ticks() - removed < ONE_PRESS_MS) return;
  removed = ticks();
  remove();
}
