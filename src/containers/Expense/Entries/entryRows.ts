import type { EntryColumn } from '@vorund/korvo-exp-model/lib/records/expenseType';
import type { Id } from '@vorund/korvo-util';
import { type ChosenRow, choiceOf, membersOf } from '../../../components/form/choices';
import type { FieldRow, FormTable } from '../../../components/form/formTable';
import { amountFault } from '../../../components/form/numbers';
import type { ReadRow } from '../../../components/form/ReadRows';
import { getDate } from '../../../helpers/dates';
import { fromDictionary } from '../../../navigation/fromDictionary';
import { pick } from '../../../navigation/pick';
import { type Entries, gradesOf, inOwnWords, type Owner, shownEntries, startOn } from './entries';

type Chosen = ChosenRow | null;

/** A form has a row for each entry of the record at a place in it. */
export interface EntryFields {
  [date: `date:${string}`]: string | null | undefined;
  [choice: `choice:${string}`]: Chosen;
  [typed: `typed:${string}`]: string | null | undefined;
}

interface Asked {
  columns?: EntryColumn[] | null;
  owner: Owner;
  /** The record, with what was filled in for it. */
  values: Entries & { expTypeId?: Id | null };
  place?: number;
  isCorrected?: boolean;
}

/** Nobody drives, or stays, for less than nothing. */
const numberFault = (text?: string | null) => amountFault(text ?? '', { min: 0 });

/** What an expense type asks for beside the amount, as rows of a form. `change` puts a new entry into the form. */
export function entryRows<F extends EntryFields>(
  { columns, owner, values, place = 0, isCorrected }: Asked,
  change: (entries: Entries) => Partial<F>,
): FormTable<F> {
  const put = change as (entries: Entries) => Partial<EntryFields>;
  const rows = shownEntries(columns, owner).map(({ column, entry }): FieldRow<EntryFields> => {
    const { member } = entry;
    const { missing, pickerTitle = '' } = { ...entry, ...(isCorrected && inOwnWords(column)) };
    const isRequired = column.notNull === 1;
    const row = { title: column.colLabel ?? '', required: isRequired && missing };
    if (entry.kind === 'date') {
      const movesEnd = member === 'startTime' && owner === 'receipt';
      const start = (member === 'endTime' && values.startTime) || undefined;
      return {
        ...row,
        row: 'date',
        field: `date:${member}#${place}`,
        value: values[entry.member],
        defaultDate: start,
        minDate: start,
        changes: (day?: string | null) => put(movesEnd && day ? startOn(values, day) : { [member]: day }),
      };
    }
    if (entry.kind === 'choice') {
      const { tableName } = entry;
      const grades =
        member === 'serviceGrade' && owner === 'receipt' ? gradesOf(values.expTypeId) : undefined;
      return {
        ...row,
        row: 'choice',
        field: `choice:${member}#${place}`,
        value: choiceOf(values, entry.member),
        pick: tableName
          ? fromDictionary(tableName, pickerTitle, grades)
          : (value: Chosen) => pick('RegionSelectModal', { value }),
        changes: (chosen: Chosen) => put(membersOf(entry.member, chosen)),
      };
    }
    return {
      ...row,
      row: 'text',
      field: `typed:${member}#${place}`,
      value: String(values[entry.member] ?? ''),
      textInputKeyboardType: entry.isNumber ? 'decimal-pad' : undefined,
      check: entry.isNumber
        ? numberFault
        : (text?: string | null) => (isRequired && text && !text.trim() ? missing : undefined),
      changes: (text?: string | null) => put({ [member]: text ?? '' }),
    };
  });
  return rows as unknown as FormTable<F>;
}

/** The same entries to read. */
export const readEntries = ({ columns, owner, values }: Asked): ReadRow[] =>
  shownEntries(columns, owner).map(({ column, entry }) => [
    column.colLabel ?? '',
    textOf(values, entry) || null,
  ]);

function textOf(values: Entries, entry: ReturnType<typeof shownEntries>[number]['entry']) {
  if (entry.kind === 'date') return getDate(values[entry.member]);
  return entry.kind === 'choice' ? choiceOf(values, entry.member)?.name : values[entry.member];
}
