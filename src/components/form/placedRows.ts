import { isValidElement } from 'react';
import { type ChosenRow, choiceOf, membersOf } from './choices';
import type { FieldRow, FormTable } from './formTable';

type Values = Record<string, unknown>;

/** A row in its record: with what it shows of that, and what a new value changes there. */
export type PlacedRow = FieldRow<Values> & {
  /** Its own, also where a field has several rows. */
  name: string;
  value: unknown;
  changes(value: unknown): Values | undefined;
  pick?(value: unknown): Promise<unknown>;
};

/** The rows of a table in the record that it was made for. */
export const placedIn = <V extends object>(record: Partial<V>, table: FormTable<V>) =>
  table.map((entry) => (!entry || isValidElement(entry) ? entry : placed(record as Values, entry)));

function placed(record: Values, entry: object): PlacedRow {
  const row = entry as PlacedRow;
  // The rows of a part come placed.
  if (row.name) return row;
  const { field, part } = row;
  const name = part === undefined ? field : `${field} ${part}`;
  if (isNamed(row)) return { ...row, name, ...choiceIn(record, row) };
  const { changes = (value) => ({ [field]: value }) } = row;
  return { ...row, name, value: 'value' in row ? row.value : record[field], changes };
}

export const isNamed = ({ row }: { row: string }) => row === 'named';

/** A choice that the record keeps in two members. The same once more changes nothing, nor what depends on it. */
function choiceIn(record: object, { field, changes }: PlacedRow) {
  const value = choiceOf(record, field);
  return {
    value,
    changes(next: unknown) {
      const chosen = next as ChosenRow | null;
      if (value?.name && String(chosen?.id) === String(value.id)) return;
      return changes ? changes(chosen) : membersOf(field, chosen);
    },
  };
}
