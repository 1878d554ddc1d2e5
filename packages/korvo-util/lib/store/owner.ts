import type { Json } from '../envelope';
import type { AnyModel } from './types';

/** What serves every person alike, or belongs to signing in itself. */
const SHARED = new Set(['app', 'update', 'user', 'router', 'im']);

/** Whose data the store holds: a session, and the company and role it works for. */
export function ownerOf(state: Json): string {
  const { sessionId, session } = state.user ?? {};
  return sessionId ? [sessionId, session?.cid, session?.roleId].join('|') : '';
}

/** When another session, company or role begins, nothing of the former one may be left for it to see. */
export function resetForNewOwner(before: Json, after: Json, models: AnyModel[]): Json {
  const owner = ownerOf(after);
  if (owner === '' || owner === ownerOf(before)) return after;
  const fresh = models.filter(({ namespace }) => !SHARED.has(namespace));
  return { ...after, ...Object.fromEntries(fresh.map(({ namespace, state }) => [namespace, { ...state }])) };
}
