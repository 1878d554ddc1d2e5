import { type Id, isSame, isToldAlike } from '@vorund/korvo-util';
import { idString } from './idString';
import { listOf } from './records';

type Members = Record<string, unknown>;

/** What a row of a list goes by, once the service has it. */
// biome-ignore lint/suspicious/noExplicitAny: rows of every kind
type IdOf = (row: any) => Id | null | undefined;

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
  const keyOf = (row: Members) => idString(idOf(row) ?? undefined);
  const [rowsNow, rowsBefore] = [newest, opened].map((rows) => listOf(rows as Members[]));
  const [now, before, after] = [rowsNow, rowsBefore, edited].map(
    (rows) => new Map(rows.map((row) => [keyOf(row), row])),
  );
  const kept = edited.flatMap<Members>((row) => {
    const key = keyOf(row);
    const [is, was] = [now, before].map((rows) => (key === undefined ? undefined : rows.get(key)));
    if (is && was) return recordOnto(is, was, row, idOf);
    // What somebody else has taken out stays, where it has been corrected here.
    return was && isSame(was, row) ? [] : row;
  });
  // What waits for the company has no ids. Once it no longer waits, nobody can tell which of the new rows it has become.
  const [waits, waited] = [rowsNow, rowsBefore].map((rows) => rows.filter((row) => keyOf(row) === undefined));
  if (waited.length > 0 && !isToldAlike(waits, waited)) return kept;
  // It may have come from here, though the answer got lost.
  const hasArrived = (row: Members) =>
    edited.some((one) => keyOf(one) === undefined && isToldAlike({ ...row, ...one }, row));
  const isKnown = (row: Members) =>
    keyOf(row) === undefined ? waited.length > 0 : [before, after].some((rows) => rows.has(keyOf(row)));
  return [...kept, ...rowsNow.filter((row) => !isKnown(row) && !hasArrived(row))];
}
