import { isSame } from '@vorund/korvo-util';
import { isValidElement, useRef, useState } from 'react';
import { handleFormError } from '../toast';
import { type ChoiceIn, type ChosenRow, choiceOf, membersOf } from './choices';
import { placeholderFor } from './FormRow';
import type { FieldRow, FormTable } from './formTable';
import { amountFault, wholeNumberFault } from './numbers';
import { dayText } from './period';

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
  const [refused, setRefused] = useState<Partial<V>>({});

  const untouched: Partial<V> = { ...initial, ...filled };
  const fields: Partial<V> = { ...untouched, ...edits };
  const entries = (initial ? table(fields as V) : []).map((entry) => withChoice(entry, fields));
  const rows = entries.filter((entry): entry is FieldRow<V> => Boolean(entry) && !isValidElement(entry));
  const parts = rows.filter((row) => 'value' in row).map(({ field, value }) => [field, value]);
  const values: Partial<V> = { ...fields, ...Object.fromEntries(parts) };

  // Pickers and header buttons come back to the form long after the render that they began in.
  const latest = useRef({ values, rows, options });
  latest.current = { values, rows, options };

  // Made once, so that a row renders again for its own value only.
  const [actions] = useState(() => ({
    /** Puts in values that follow from others. They do not count as edits. */
    set(patch: Partial<V>) {
      setFilled((now) => ({ ...now, ...patch }));
      setEdits((now) => without(now, patch));
    },
    /** Takes a person's edit of a field, with all that it changes elsewhere. */
    change(field: keyof V | ChoiceIn<V>, value: unknown) {
      const { rows, options } = latest.current;
      const row = rows.find((row) => row.field === field);
      const patch = (row?.changes ? row.changes(value as never) : { [field]: value }) as Partial<V>;
      if (!patch) return;
      setEdits((now) => ({ ...now, ...patch }));
      options.onChange?.(patch);
    },
    /** Opens the picker of a field. */
    pick(field: keyof V, value: unknown) {
      const row = latest.current.rows.find((row) => row.field === field) as {
        pick(value: unknown): Promise<unknown>;
      };
      return row.pick(value);
    },
    /** Gives the values of the rows that are shown, or nothing after telling what is wrong. */
    validate(): V | undefined {
      const { values, rows, options } = latest.current;
      const faults = faultsOf(rows, values);
      const wrong = Object.keys(faults) as (keyof V)[];
      setRefused(Object.fromEntries(wrong.map((field) => [field, values[field]])) as Partial<V>);
      if (wrong.length > 0) return void (options.isQuiet || handleFormError(faults));
      if (rows.length > 0) return Object.assign({}, ...rows.map((row) => savedBy(row, values)));
    },
  }));

  return {
    ...actions,
    actions,
    entries,
    values,
    errors: faultsOf(
      rows.filter(({ field }) => field in refused && isSame(refused[field], values[field])),
      values,
    ),
    /** A new object after every check. */
    refused,
    isReady: initial !== undefined,
    /** Whether leaving would lose something that a person has changed. */
    isEdited: !isSame({ ...untouched, ...edits }, untouched),
  };
}

export type RecordFormState<V extends object> = ReturnType<typeof useRecordForm<V>>;

const without = <V extends object>(values: V, patch: object) =>
  Object.fromEntries(Object.entries(values).filter(([field]) => !(field in patch))) as V;

/**
 * The row of a choice that the record keeps in two members, as a row that holds the choice. Choosing the same once more
 * changes nothing, nor what depends on it.
 */
function withChoice<V>(entry: FormTable<V>[number], fields: Partial<V>) {
  if (!entry || isValidElement(entry) || !isNamed(entry)) return entry as FieldRow<V>;
  const { field, changes = (chosen: ChosenRow | null) => membersOf(field, chosen) } = entry as {
    field: string;
    changes?(chosen: ChosenRow | null): object | undefined;
  };
  const value = choiceOf(fields as object, field);
  const isChosen = (chosen: ChosenRow | null) => value?.name && String(chosen?.id) === String(value.id);
  return {
    ...entry,
    value,
    changes: (chosen: ChosenRow | null) => (isChosen(chosen) ? undefined : changes(chosen)),
  } as unknown as FieldRow<V>;
}

const isNamed = (row: object) => 'row' in row && row.row === 'named';

function savedBy<V>(row: FieldRow<V>, values: Partial<V>) {
  const value = values[row.field];
  if (isNamed(row)) return membersOf(row.field as string, value as ChosenRow | null);
  // A record may have the time of day with a date; a date is saved as it is shown.
  const isDate = row.row === 'date' && value;
  return { [row.field]: isDate ? dayText(value as string, row.dateFormat) : value };
}

const isEmpty = (value: unknown) => value == null || value === '' || (Array.isArray(value) && !value.length);

const TYPED = ['text', 'longText', 'amount', 'wholeNumber'];

/** What is wrong with each field. All rules are asked, so there may be several messages. */
function faultsOf<V>(rows: FieldRow<V>[], values: Partial<V>): Record<string, string[]> {
  const faults = rows.map((row) => {
    const { field, required, check } = row;
    const value = values[field];
    const usual = placeholderFor(TYPED.includes(row.row) ? 'type' : 'choose', true);
    const missing = required && isEmpty(value) && (required === true ? usual : required);
    const told = [missing, numberFault(row, value), check?.(value as never)];
    return [field, told.filter((fault) => typeof fault === 'string')] as const;
  });
  return Object.fromEntries(faults.filter(([, messages]) => messages.length > 0));
}

function numberFault<V>(row: FieldRow<V>, value: unknown) {
  if (row.row === 'amount' && (row.required || !isEmpty(value))) return amountFault(value, row);
  if (row.row === 'wholeNumber' && !isEmpty(value)) return wholeNumberFault(value, row);
}
