import { type Id, isSame } from '@vorund/korvo-util';
import { hasShift, type WorkGroupFields } from './workGroupFields';

type Fields = Partial<WorkGroupFields>;

/** A person or a place. */
interface Listed {
  primaryEnoId?: Id;
  userId?: Id | null;
  id?: Id;
}

const idOf = ({ primaryEnoId, userId, id }: Listed) => String(primaryEnoId ?? userId ?? id);
const idsOf = (rows: Listed[]) => new Set(rows.map(idOf));

/** Adds to a list, and takes out of it, what was added and taken out between two states of another. */
function changedAlike(newest: Listed[], opened: Listed[], edited: Listed[]) {
  const [before, after, known] = [opened, edited, newest].map(idsOf);
  return [
    ...newest.filter((row) => after.has(idOf(row)) || !before.has(idOf(row))),
    ...edited.filter((row) => !before.has(idOf(row)) && !known.has(idOf(row))),
  ];
}

function mergedValue(newest: unknown, opened: unknown, edited: unknown) {
  if (isSame(edited, opened)) return newest;
  if (isSame(newest, opened) || !Array.isArray(edited)) return edited;
  return changedAlike(newest as Listed[], opened as Listed[], edited);
}

/**
 * What somebody has changed in a form, on top of the group as it is by now: a colleague may have changed it since the form
 * was opened, or somebody new may have joined it.
 */
export function ontoNewest(newest: WorkGroupFields, opened: WorkGroupFields, edited: Fields): Fields {
  const merged = Object.fromEntries(
    Object.keys(edited).map((key) => {
      const field = key as keyof WorkGroupFields;
      return [field, mergedValue(newest[field], opened[field], edited[field])];
    }),
  ) as Fields;
  const { shift = newest.shift, schedule = newest.schedule, ...others } = merged;
  return hasShift({ ...newest, ...others }) ? { ...others, shift } : { ...others, schedule };
}
