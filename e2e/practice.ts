import type { Fault } from '../practice/faults';
import { mobileOf, type Person } from '../practice/people';

/** Where the journeys' own practice service listens. */
export const PRACTICE = 'http://localhost:4191';

/** Delays, refuses or breaks the next answer of an operation, for the company that the number belongs to. */
export const orderFault = (person: Person, lastFour: string, fault: Partial<Fault>) =>
  fetch(`${PRACTICE}/control`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ mobile: mobileOf(person, lastFour), ...fault }),
  });
