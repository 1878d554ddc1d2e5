import { isSame, isToldAlike } from '@vorund/korvo-util';
import { isValidElement, useRef, useState } from 'react';
import { handleFormError } from '../toast';
import { type ChosenRow, membersOf } from './choices';
import { faultsOf } from './faults';
import type { FormTable } from './formTable';
import { dayText } from './period';
import { hasAlready, isNamed, type PlacedRow, placedIn } from './placedRows';
import { rememberEmptied } from './rememberEmptied';

interface Options<V> {
  /** Receives what a person has changed, at once. */
  onChange?(patch: Partial<V>): void;
  /** A refused form says what is wrong under its rows alone, and shows no toast. */
  isQuiet?: boolean;
}

/**
 * The state of a form, from its initial values and its table. Until there are any, because the record is still being
 * read, the form waits and saves nothing. Newer ones show in all fields that the person has not edited.
 */
export function useRecordForm<V extends object>(
  initial: V | undefined,
  table: (values: V) => FormTable<V>,
  options: Options<V> = {},
) {
  const [filled, setFilled] = useState<Partial<V>>({});
  const [edits, setEdits] = useState<Partial<V>>({});
  // The values that were wrong at the last check. Their messages stay until they change.
  const [refused, setRefused] = useState<Record<string, unknown>>({});

  const untouched: Partial<V> = { ...initial, ...filled };
  const values: Partial<V> = { ...untouched, ...edits };
  const entries = initial ? placedIn(values, table(values as V)) : [];
  const rows = rowsIn(entries);

  // Pickers and header buttons come back to the form long after the render that they began in.
  const latest = useRef({ values, rows, options });
  latest.current = { values, rows, options };

  const rowOf = (name: string) => latest.current.rows.find((row) => row.name === name);
  const [giveBack] = useState(rememberEmptied);

  // Made once, so that a row renders again for its own value only.
  const [actions] = useState(() => ({
    /** A row as it stands by now. */
    rowOf,
    /** Puts in values that follow from others. They do not count as edits. */
    set(patch: Partial<V>) {
      setFilled((now) => ({ ...now, ...patch }));
      setEdits((now) => without(now, patch));
    },
    /** Takes a person's edit of a row, with all that it changes elsewhere. What stands there already changes nothing. */
    change(name: string, value: unknown) {
      const row = rowOf(name);
      if (!row || hasAlready(row, value)) return;
      const changes = row.changes(value) as Partial<V> | undefined;
      if (!changes) return;
      const patch = giveBack(row, value, changes, latest.current.values);
      setEdits((now) => ({ ...now, ...patch }));
      latest.current.options.onChange?.(patch);
    },
    /** Gives the values of the rows that are shown, or nothing after telling what is wrong. */
    validate(): V | undefined {
      const { values, rows, options } = latest.current;
      const faults = faultsOf(rows);
      const wrong = rows.filter(({ name }) => name in faults);
      setRefused(Object.fromEntries(wrong.map(({ name, value }) => [name, value])));
      if (wrong.length > 0) return void (options.isQuiet || handleFormError(faults));
      if (rows.length > 0) return Object.assign({}, ...rows.map((row) => savedBy(row, values)));
    },
  }));

  return {
    ...actions,
    actions,
    entries,
    values,
    errors: faultsOf(rows.filter(({ name, value }) => name in refused && isSame(refused[name], value))),
    /** A new object after every check. */
    refused,
    isReady: initial !== undefined,
    /** Whether saving would undo nothing of a newer record: each row has begun with its value, or holds that by now. */
    keeps(newer: V) {
      const [begun, wanted] = [initial as V, newer].map((record) => rowsIn(placedIn(record, table(record))));
      return (
        begun.length === wanted.length &&
        begun.every((row, place) => {
          const { value } = wanted[place];
          const held = rows.find(({ name }) => name === row.name) ?? row;
          return [row, held].some((one) => hasAlready(one, value) || isToldAlike(one.value, value));
        })
      );
    },
    /** Whether leaving would lose something that a person has changed. */
    isEdited: !isSame({ ...untouched, ...edits }, untouched),
  };
}

const rowsIn = (entries: ReturnType<typeof placedIn>) =>
  entries.filter((entry): entry is PlacedRow => Boolean(entry) && !isValidElement(entry));

export type RecordFormState<V extends object> = ReturnType<typeof useRecordForm<V>>;

const without = <V extends object>(values: V, patch: object) =>
  Object.fromEntries(Object.entries(values).filter(([field]) => !(field in patch))) as V;

function savedBy<V>(row: PlacedRow, values: Partial<V>) {
  const { field, part, value } = row;
  if (part !== undefined) return { [field]: values[field as keyof V] };
  if (isNamed(row)) return membersOf(field, value as ChosenRow | null);
  // A record may have the time of day with a date; a date is saved as it is shown.
  const isDate = row.row === 'date' && value;
  return { [field]: isDate ? dayText(value as string, row.dateFormat) : value };
}
