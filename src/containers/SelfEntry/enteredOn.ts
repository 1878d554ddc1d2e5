import { type Id, isToldAlike } from '@vorund/korvo-util';
import { isSameId } from '../../helpers/idString';
import { listOf } from '../../helpers/records';

type Part = object | null | undefined;
type Members = Record<string, unknown>;
type Entry = Members & { id?: Id | null; fileId?: Id };

/** A part of a record with what was changed in it, from `before` to `entered`, and the rest as it is known by now. */
export const enteredOn = (known: Part, before: Part, entered: Part): Part =>
  Array.isArray(entered)
    ? listOn(listOf(known as Entry[]), listOf(before as Entry[]), entered)
    : recordOn({ ...known }, { ...before }, { ...entered });

const recordOn = (known: Members, before: Members, entered: Members): Members =>
  Object.fromEntries(
    Object.keys({ ...known, ...entered }).map((member) => [
      member,
      (isToldAlike(before[member], entered[member]) ? known : entered)[member],
    ]),
  );

const idOf = ({ id, fileId }: Entry) => id ?? fileId;

function listOn(known: Entry[], before: Entry[], entered: Entry[]): Entry[] {
  // What still waits for the company has no ids: nobody can tell what has become of it.
  if (before.some((one) => idOf(one) == null)) return entered;
  const sameIn = (list: Entry[], one: Entry) =>
    list.find((other) => idOf(one) != null && isSameId(idOf(other), idOf(one)));
  const own = entered.flatMap<Entry>((one) => {
    const [was, is] = [sameIn(before, one), sameIn(known, one)];
    if (was && is) return recordOn(is, was, one);
    return was && isToldAlike(was, one) ? [] : one;
  });
  const isEntered = (one: Entry) =>
    Boolean(sameIn(before, one)) || entered.some((other) => isToldAlike({ ...one, ...other }, one));
  return [...own, ...known.filter((one) => !isEntered(one))];
}
