import { noteScreen } from '../components/inSight';
import { noteUnderway } from '../components/list/changes';
import { perSession } from './store';

/** What is being sent, each with what tells whether the screen that it began on is in sight. */
const underway = perSession(() => new Map<Promise<unknown>, () => boolean>());

/** Whether a service is doing something just now. */
const isPerforming = () => underway().size > 0;

/** The same for the screen in sight alone. */
export const isPerformingHere = () => [...underway().values()].some((beganHere) => beganHere());

/** Settles when all that is on its way now has been answered. */
export const allPerformed = () => Promise.allSettled(underway().keys());

/** For work that sends a change once something else is done: that change counts as on its way from now on. */
export async function whilePerforming<T>(work: () => Promise<T>, beganHere = noteScreen()): Promise<T> {
  const now = underway();
  const outcome = work();
  now.set(outcome, beganHere);
  noteUnderway(isPerforming);
  try {
    return await outcome;
  } finally {
    now.delete(outcome);
    // By then what is in sight is being read again.
    setTimeout(() => noteUnderway(isPerforming));
  }
}
