import { isValidElement, useRef, useState } from 'react';
import { handleFormError } from '../toast';
import { type ChosenRow, choiceOf } from './choices';
import { placeholderFor } from './FormRow';
import type { FieldRow, FormTable, NamedRow } from './formTable';

/**
 * The state of a form, from the values that it starts with and its table. While there are none, because the record is
 * still on its way, the form waits and saves nothing. When others come, they show wherever nothing was changed.
 */
export function useRecordForm<V extends object>(initial: V | undefined, table: (values: V) => FormTable<V>) {
  const [edits, setEdits] = useState<Partial<V>>({});
  // The values that were wrong at the last check: what is wrong with them is told until they change.
  const [refused, setRefused] = useState<Partial<V>>({});

  const fields: Partial<V> = { ...initial, ...edits };
  const entries = (initial ? table(fields as V) : []).map((entry) => twoMembers(entry, fields));
  const rows = entries.filter((entry): entry is FieldRow<V> => Boolean(entry) && !isValidElement(entry));
  const parts = rows.filter((row) => 'value' in row).map(({ field, value }) => [field, value]);
  const values: Partial<V> = { ...fields, ...Object.fromEntries(parts) };

  // A picker answers, and a button in the header is pressed, long after the drawing that they belong to.
  const latest = useRef({ values, rows });
  latest.current = { values, rows };

  const set = (patch: Partial<V>) => setEdits((now) => ({ ...now, ...patch }));

  return {
    entries,
    values,
    errors: faultsOf(
      rows.filter(({ field }) => field in refused && refused[field] === values[field]),
      values,
    ),
    /** Another one after every check. */
    refused,
    isReady: initial !== undefined,
    /** Whether leaving would lose something. */
    isEdited: Object.entries(edits).some(([field, value]) => value !== initial?.[field as keyof V]),
    set,
    /** Takes a new value for a field, with all that it changes elsewhere. */
    change(field: keyof V, value: unknown) {
      const row = latest.current.rows.find((row) => row.field === field);
      const patch = row?.changes ? row.changes(value as never) : { [field]: value };
      if (patch) set(patch as Partial<V>);
    },
    /** Gives the values of the rows that are shown, or nothing after telling what is wrong. */
    validate(): V | undefined {
      const { values, rows } = latest.current;
      const faults = faultsOf(rows, values);
      const wrong = Object.keys(faults) as (keyof V)[];
      setRefused(Object.fromEntries(wrong.map((field) => [field, values[field]])) as Partial<V>);
      if (wrong.length > 0) return void handleFormError(faults);
      if (rows.length > 0) return Object.assign({}, ...rows.map((row) => membersOf(row, values)));
    },
  };
}

/** A choice that the record keeps as an id and a name, as a row of a field of its own. */
function twoMembers<V>(entry: FormTable<V>[number], fields: Partial<V>) {
  if (!entry || isValidElement(entry) || (entry as NamedRow<V>).row !== 'named') return entry as FieldRow<V>;
  const { field, ...row } = entry as NamedRow<V>;
  const value = choiceOf(fields as object, field as string);
  const changes = (chosen: ChosenRow | null) => ({
    [`${field as string}Id`]: chosen?.id,
    [`${field as string}Name`]: chosen?.name,
  });
  return { ...row, row: 'choice', field, value, changes, isNamed: true } as unknown as FieldRow<V>;
}

const membersOf = <V>(row: FieldRow<V>, values: Partial<V>) =>
  'isNamed' in row ? row.changes?.(values[row.field] as never) : { [row.field]: values[row.field] };

export type RecordFormState<V extends object> = ReturnType<typeof useRecordForm<V>>;

const isEmpty = (value: unknown) => value == null || value === '' || (Array.isArray(value) && !value.length);

/** What is wrong, by field. Both rules are asked, so a field may be told two things at once. */
function faultsOf<V>(rows: FieldRow<V>[], values: Partial<V>): Record<string, string[]> {
  const faults = rows.map(({ row, field, required, check }) => {
    const value = values[field];
    const isTyped = row === 'text' || row === 'longText';
    const missing = required === true ? placeholderFor(isTyped ? 'type' : 'choose', true) : required;
    const told = [isEmpty(value) && missing, check?.(value as never)];
    return [field, told.filter((fault) => typeof fault === 'string')] as const;
  });
  return Object.fromEntries(faults.filter(([, messages]) => messages.length > 0));
}
