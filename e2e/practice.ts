import type { Fault } from '../practice/faults';
import { mobileOf, type Person } from '../practice/people';

/** Two checkouts can run their journeys at the same time when one of them moves its ports. */
const at = (port: number) => `http://localhost:${port + Number(process.env.PORT_SHIFT ?? 0)}`;

/** Where the journeys' own client and services listen. */
export const PAGE = at(8190);
export const PRACTICE = at(4191);
export const CHAT = at(5290);

/** Delays, refuses or breaks the next answer of an operation, for the company that the number belongs to. */
export const orderFault = (person: Person, lastFour: string, fault: Partial<Fault>) =>
  order('/control', { mobile: mobileOf(person, lastFour), ...fault });

/** Sends the person a notice of the services. */
export const orderNotice = (person: Person, lastFour: string, event: string, notice: object) =>
  order('/control/notice', { mobile: mobileOf(person, lastFour), event, notice });

const order = (path: string, body: object) =>
  fetch(`${PRACTICE}${path}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(body),
  });
