import type { WorkEvent } from '@vorund/korvo-hr-model/lib/records/workEvent';
import { isSame } from '@vorund/korvo-util';
import { type IdOf, ontoNewest } from '../../helpers/ontoNewest';
import { orderBy } from '../../helpers/records';

export const DRAFT = 0;
const ACCEPTED = 2;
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

type Parts = Record<string, object | null | undefined>;

/**
 * Makes the changes of an entry to a record. Without `idOf`, the rows of a list cannot be told apart, and each part counts as
 * a whole.
 */
function withChanges<R extends object>(record: R, entry?: Entry<R>, idOf?: IdOf): R {
  if (!entry) return record;
  const { before, ...whole } = entry;
  // Another client doesn't note what it has changed.
  if (!before) return whole as R;
  const [now, was, is] = [record, before, whole] as [Parts, Parts, Parts];
  const changed = Object.keys(was).map((part) => [
    part,
    is[part] && idOf ? ontoNewest(now[part], was[part], is[part], idOf) : is[part],
  ]);
  return { ...record, ...Object.fromEntries(changed) };
}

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

/**
 * What was submitted since the company last accepted something. Not what it has refused: that would go to it again with the
 * next change, unseen.
 */
export function openSubmissionsOf(events: WorkEvent[]) {
  const submitted = submittedOf(events).filter(({ status }) => status !== REFUSED);
  return submitted.slice(submitted.findLastIndex(({ status }) => status === ACCEPTED) + 1);
}

export interface Replayed<R> {
  /** The company's record, with the changes of all open submissions. */
  known: R;
  /** The same with the changes of the draft, or of what is given in its place. */
  entered: R;
}

/** Makes all changes that the company hasn't accepted to its record as it is by now, one entry after the other. */
export function replay<R extends object>(
  company: R,
  events: WorkEvent[],
  given?: Entry<R>,
  idOf?: IdOf,
): Replayed<R> {
  const known = openSubmissionsOf(events).reduce(
    (record, event) => withChanges(record, contentOf<Entry<R>>(event), idOf),
    company,
  );
  const draft = draftOf(events);
  return { known, entered: withChanges(known, given ?? (draft && contentOf<Entry<R>>(draft)), idOf) };
}
