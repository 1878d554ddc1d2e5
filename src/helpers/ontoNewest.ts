import { type Id, isSame, isToldAlike } from '@vorund/korvo-util';
import { idString } from './idString';
import { listOf } from './records';

type Members = Record<string, unknown>;

/** What a row of a list goes by, once the service has it. */
// biome-ignore lint/suspicious/noExplicitAny: rows of every kind
export type IdOf = (row: any) => Id | null | undefined;

/**
 * What somebody has changed since they opened a record or a list, done to what there is by now: a colleague may have changed
 * it, too. Members count as a whole, except lists, which go row by row.
 */
export const ontoNewest = <T extends object>(
  newest: T | null | undefined,
  opened: T | null | undefined,
  edited: T,
  idOf: IdOf,
): T =>
  (Array.isArray(edited)
    ? listOnto(newest, opened, edited, idOf)
    : recordOnto(newest ?? {}, opened ?? {}, edited, idOf)) as T;

const recordOnto = (newest: object, opened: object, edited: object, idOf: IdOf): Members =>
  Object.fromEntries(
    Object.keys({ ...newest, ...edited }).map((member) => {
      const [now, was, is] = [newest, opened, edited].map((record) => (record as Members)[member]);
      if (isSame(was, is)) return [member, now];
      return [member, Array.isArray(is) ? listOnto(now, was, is, idOf) : is];
    }),
  );

function listOnto(newest: unknown, opened: unknown, edited: Members[], idOf: IdOf): Members[] {
  const lists = [newest, opened, edited].map((rows) => listOf(rows as Members[]));
  const keyOf = keysIn(lists, idOf);
  const [now, before, after] = lists.map((rows) => new Map(rows.map((row) => [keyOf(row), row])));
  const kept = edited.flatMap<Members>((row) => {
    const [is, was] = [now, before].map((rows) => rows.get(keyOf(row)));
    if (!was) return row;
    if (is) return recordOnto(is, was, row, idOf);
    // What somebody else has taken out stays, where it has been corrected here.
    return isSame(was, row) ? [] : row;
  });
  const added = [...now].filter(([key]) => !before.has(key) && !after.has(key));
  return [...kept, ...added.map(([, row]) => row)];
}

/** A row has the same key in all three lists: its id or, until the service has given it one, all that it says. */
function keysIn([newest, opened]: Members[][], idOf: IdOf) {
  const idIn = (row?: Members) => row && idString(idOf(row) ?? undefined);
  const known = new Set(opened.map(idIn));
  const arrived = newest.filter((row) => !known.has(idIn(row)));
  // The service may tell more of a row than was entered.
  const arrivedAs = (entered: Members) => arrived.find((row) => isToldAlike({ ...row, ...entered }, row));
  return (row: Members) => idIn(row) ?? idIn(arrivedAs(row)) ?? JSON.stringify(row);
}
