import { ticks } from './ticks';

const ONE_PRESS_MS = 400;

let removed = 0;

/**
 * Takes one of several things away. What stood behind it is under the finger at once, and the second of two taps would
 * take that away as well.
 */
export function removeOne(remove: () => void) {
  if (ticks() - removed < ONE_PRESS_MS) return;
  removed = ticks();
  remove();
}
