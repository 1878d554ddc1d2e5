import { Fragment, type ReactElement, useState } from 'react';
import { listOf } from '../../../helpers/records';
import { addHeld, type HeldKind, heldItems } from '../Held/heldKind';

/** Some records as they are shown together. There is nothing to add where they are only read. */
export interface Part {
  rows: ReactElement[];
  add?(): void;
}

/** Rows of records that may be alike: their place tells them apart. */
export const inPlace = (rows: ReactElement[]) =>
  // biome-ignore lint/suspicious/noArrayIndexKey: new ones have no id yet
  rows.map((row, place) => <Fragment key={place}>{row}</Fragment>);

/** One list of what a screen holds, to fill in. */
export function heldPart<R extends object, V extends object>(
  kind: HeldKind<R, V>,
  records: R[] | null | undefined,
  keep: (changed: R[]) => void,
): Part {
  const list = listOf(records);
  return { rows: heldItems(kind, list, keep).map(kind.draw), add: () => addHeld(kind, list, keep) };
}

/**
 * What several lists of one screen make together. Each change is handed back at once, with all that follows from it; what
 * was entered stays, should the next change need it again.
 */
export function useHeldParts<P extends object>(
  received: P,
  onDone: (parts: P) => void,
  settle = (parts: P) => parts,
) {
  const [parts, setParts] = useState(received);
  const change = (patch: Partial<P>) => {
    const held = { ...parts, ...patch };
    setParts(held);
    onDone(settle(held));
  };
  return [settle(parts), change] as const;
}
