import type { ChosenRow } from './choices';
import { isEmpty, type PlacedRow } from './placedRows';

type Values = Record<string, unknown>;

/** Not dates: what follows from one mostly follows from another one too, which may have changed meanwhile. */
const CHOICES = ['named', 'choice', 'option', 'flag'];

const keyOf = ({ name }: PlacedRow, value: unknown) =>
  `${name} ${(value as ChosenRow | null)?.id ?? JSON.stringify(value)}`;

/** People slip: what a choice empties beside itself comes back when the former one is made again. */
export function rememberEmptied() {
  /** What the form held when another choice took the place of each. */
  const heldWith = new Map<string, Values>();
  return <V extends object>(row: PlacedRow, next: unknown, patch: Partial<V>, values: Partial<V>) => {
    if (!CHOICES.includes(row.row)) return patch;
    heldWith.set(keyOf(row, row.value), values as Values);
    const held = heldWith.get(keyOf(row, next));
    const emptied = Object.entries(patch).filter(([, value]) => isEmpty(value));
    return held ? { ...patch, ...Object.fromEntries(emptied.map(([field]) => [field, held[field]])) } : patch;
  };
}
