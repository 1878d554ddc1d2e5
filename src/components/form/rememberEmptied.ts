import type { ChosenRow } from './choices';
import type { PlacedRow } from './placedRows';

type Values = Record<string, unknown>;

const CHOICES = ['named', 'choice', 'option', 'flag'];

const isEmpty = (value: unknown) => value == null || value === '';

const keyOf = ({ name }: PlacedRow, value: unknown) =>
  `${name} ${(value as ChosenRow | null)?.id ?? JSON.stringify(value)}`;

/** People slip: what a choice empties beside itself comes back when the former one is made again. */
export function rememberEmptied() {
  const emptied = new Map<string, Values>();
  return <V extends object>(row: PlacedRow, next: unknown, patch: Partial<V>, values: Partial<V>) => {
    if (!CHOICES.includes(row.row)) return patch;
    const [changes, before] = [patch, values] as Values[];
    const left = Object.keys(changes).filter((member) => isEmpty(changes[member]));
    const lost = left.filter((member) => !isEmpty(before[member])).map((member) => [member, before[member]]);
    emptied.set(keyOf(row, row.value), Object.fromEntries(lost));
    const former = Object.entries(emptied.get(keyOf(row, next)) ?? {});
    return { ...patch, ...Object.fromEntries(former.filter(([member]) => left.includes(member))) };
  };
}
