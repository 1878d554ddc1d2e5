import type { WorkEvent } from '@vorund/korvo-hr-model/lib/records/workEvent';
import { type Id, isSame, isToldAlike } from '@vorund/korvo-util';
import { ontoNewest } from '../../helpers/ontoNewest';
import { orderBy } from '../../helpers/records';

export const DRAFT = 0;
export const ACCEPTED = 2;
export const REFUSED = 3;

/**
 * Employees enter a whole record, since the company takes it as a whole. Until it is accepted, colleagues may change the same
 * record. So an entry notes in `before` each part that it has changed, as it was until then, and its changes are made again
 * to the record as it is by now, like a commit that is moved to a newer branch.
 */
export type Entry<R> = R & { before?: Partial<Record<keyof R, unknown>> };

/** The parts that differ, as they were before. */
export function changedParts<R extends object>(before: R, after: R): Entry<R>['before'] {
  const parts = Object.keys({ ...before, ...after }) as (keyof R)[];
  const changed = parts.filter((part) => !isSame(before[part], after[part]));
  // A part that there was not is null: undefined would be lost in the text that the service keeps.
  return Object.fromEntries(changed.map((part) => [part, before[part] ?? null])) as Entry<R>['before'];
}

/** Copies of papers go by their files. */
const idOf = ({ id, fileId }: { id?: Id; fileId?: Id }) => id ?? fileId;

type Parts = Record<string, object | null | undefined>;

/** Makes the changes of an entry to a record. Where it doesn't note them, all of it counts. */
function withChanges<R extends object>(record: R, entry?: Entry<R>, hasIds = true): R {
  if (!entry) return record;
  const { before, ...whole } = entry;
  if (!before) return whole as R;
  const [now, was, is] = [record, before, whole] as [Parts, Parts, Parts];
  const changed = Object.keys(was).map((part) => [
    part,
    is[part] && hasIds ? ontoNewest(now[part], was[part], is[part], idOf) : is[part],
  ]);
  return { ...record, ...Object.fromEntries(changed) };
}

/** Of a refused entry, the parts that the company has left as they were. The others it has put right by itself. */
const stillWrong = <R extends object>(record: R, entry: Entry<R>): Entry<R> => ({
  ...entry,
  before: Object.fromEntries(
    Object.entries(entry.before ?? {}).filter(([part, was]) => isToldAlike(was, record[part as keyof R])),
  ) as Entry<R>['before'],
});

/** What was entered; nothing where the service's text cannot be read. */
export function contentOf<Content extends object>({ dataText }: WorkEvent): Content | undefined {
  try {
    const content = JSON.parse(dataText ?? '');
    return typeof content === 'object' && !Array.isArray(content) ? (content ?? undefined) : undefined;
  } catch {
    return undefined;
  }
}

/** The draft that an entry goes on with. All these events are of one kind. */
export const draftOf = (events: WorkEvent[]) =>
  orderBy(
    events.filter(({ status }) => status === DRAFT),
    'timeInsert',
  ).at(-1);

/** What was submitted, the newest last. */
export const submittedOf = (events: WorkEvent[]) =>
  orderBy(
    events.filter(({ status }) => status !== DRAFT),
    'submitTime',
  );

/** What was submitted since the company last accepted something. What it has refused counts: it can be corrected. */
export function openSubmissionsOf(events: WorkEvent[]) {
  const submitted = submittedOf(events);
  return submitted.slice(submitted.findLastIndex(({ status }) => status === ACCEPTED) + 1);
}

export interface Replayed<R> {
  /** The company's record, with the changes of all open submissions. */
  known: R;
  /** The same with the changes of the draft, or of what is given in its place. */
  entered: R;
}

/**
 * Makes all changes that the company hasn't accepted to its record as it is by now, one entry after the other. Without
 * `hasIds`, its rows cannot be told apart, and each part counts as a whole.
 */
export function replay<R extends object>(
  company: R,
  events: WorkEvent[],
  given?: Entry<R>,
  hasIds = true,
): Replayed<R> {
  const known = openSubmissionsOf(events).reduce((record, event) => {
    const entry = contentOf<Entry<R>>(event);
    return withChanges(record, entry && event.status === REFUSED ? stillWrong(record, entry) : entry, hasIds);
  }, company);
  const draft = draftOf(events);
  return { known, entered: withChanges(known, given ?? (draft && contentOf<Entry<R>>(draft)), hasIds) };
}
