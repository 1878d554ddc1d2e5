import { isSame } from '@vorund/korvo-util';
import { isValidElement } from 'react';
import { type ChosenRow, choiceOf, membersOf } from './choices';
import type { FieldRow, FormTable } from './formTable';
import { dayText } from './period';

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

/** A choice that the record keeps in two members. */
const choiceIn = (record: object, { field, changes }: PlacedRow) => ({
  value: choiceOf(record, field),
  changes: (next: unknown) => (changes ? changes(next) : membersOf(field, next as ChosenRow | null)),
});

/** Null, an empty text and an empty list. */
export const isEmpty = (value: unknown) => isSame(value, null);

/** Whether a row has the value already, be it told in other words: a day with its time, a choice with more members. */
export function hasAlready(row: PlacedRow, next: unknown) {
  const { value } = row;
  if (row.row === 'date' && value && next)
    return dayText(value as string, row.dateFormat) === dayText(next as string, row.dateFormat);
  const isChoice = row.row === 'choice' || isNamed(row);
  return isChoice ? isSameChoice(value as Chosen, next as Chosen) : isSame(value, next);
}

type Chosen = Partial<ChosenRow> | null | undefined;

/** "无" is a choice too, with a name and without an id. */
const isNone = (choice: Chosen) => choice == null || choice.id === null;

function isSameChoice(now: Chosen, next: Chosen) {
  if (isNone(now) || isNone(next)) return isNone(now) && isNone(next);
  // One without a name gets it by being chosen again, and people have other ids.
  return now?.id != null && now.name ? isSame(now.id, next?.id) : isSame(now, next);
}
