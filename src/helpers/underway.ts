import { noteUnderway } from '../components/list/changes';
import { perSession } from './store';

const underway = perSession(() => new Set<Promise<unknown>>());

/** Whether a service is doing something just now. */
const isPerforming = () => underway().size > 0;

/** Settles when all that is on its way now has been answered. */
export const allPerformed = () => Promise.allSettled(underway());

/** For work that sends a change once something else is done: that change counts as on its way from now on. */
export async function whilePerforming<T>(work: () => Promise<T>): Promise<T> {
  const now = underway();
  const outcome = work();
  now.add(outcome);
  noteUnderway(isPerforming);
  try {
    return await outcome;
  } finally {
    now.delete(outcome);
    // By then what is in sight is being read again.
    setTimeout(() => noteUnderway(isPerforming));
  }
}
