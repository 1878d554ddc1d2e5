import type { Json } from '@vorund/korvo-util';
import { Refusal } from './refusal';
import { mobileOfToken } from './world/codes';
import { findSession } from './world/sessions';
import { findWorld, userOf, type World, worldOfMobile } from './world/worlds';

/** What a test ordered for the next answers of one operation, in the world of one mobile number. */
export interface Fault {
  /** As the client posts it: "/plfuser/getSession". */
  operation: string;
  /** Milliseconds before the answer. */
  delay?: number;
  refuse?: { code: string; description: string };
  /** An HTTP status in place of an answer. */
  status?: number;
  /** The service does what it is asked, and its answer gets lost. */
  isLost?: boolean;
  times: number;
}

const ordered = new WeakMap<World, Fault[]>();

export function orderFault({ mobile, times = 1, ...fault }: Partial<Fault> & { mobile?: string }) {
  const { operation, delay, refuse, status, isLost } = fault;
  if (!mobile || !operation || !(delay || refuse || status || isLost)) {
    throw new Refusal(
      'Give mobile, operation, and delay, refuse {code, description}, status or isLost; times is 1',
    );
  }
  const { world } = userOf(mobile);
  const faults = ordered.get(world) ?? [];
  ordered.set(world, [...faults, { operation, delay, refuse, status, isLost, times }]);
}

/** The fault that this request meets, used up once. */
export function takeFault(operation: string, body: Json): Fault | undefined {
  const world = worldOfRequest(body);
  const faults = world && ordered.get(world);
  const fault = faults?.find((one) => one.operation === operation);
  if (faults && fault && --fault.times === 0) faults.splice(faults.indexOf(fault), 1);
  return fault;
}

function worldOfRequest({ sessionId, mobile, token, cid }: Json): World | undefined {
  if (sessionId) return findSession(sessionId)?.user.world;
  if (cid) return findWorld(cid);
  const number = mobile ?? mobileOfToken(token);
  return number && worldOfMobile(number);
}
