import type { ReactElement } from 'react';
import { listOf } from '../../../helpers/records';
import { addHeld, type HeldKind, heldItems } from '../Held/heldKind';

/** Some records as they are shown together. There is nothing to add where they are only read. */
export interface Part {
  rows: ReactElement[];
  add?(): void;
}

/** One list of what a screen holds, to fill in. */
export function heldPart<R extends object, V extends object>(
  kind: HeldKind<R, V>,
  records: R[] | null | undefined,
  keep: (changed: R[]) => void,
): Part {
  const list = listOf(records);
  return { rows: heldItems(kind, list, keep).map(kind.draw), add: () => addHeld(kind, list, keep) };
}
