import type { EntryColumn } from '@vorund/korvo-exp-model/lib/records/expenseType';
import type { Id } from '@vorund/korvo-util';
import { choiceOf } from '../../../components/form/choices';
import { isOn } from '../../../components/form/flags';
import type { FormTable } from '../../../components/form/formTable';
import { amountFault } from '../../../components/form/numbers';
import { lastDayFrom } from '../../../components/form/period';
import type { ReadRow } from '../../../components/form/ReadRows';
import { getDate } from '../../../helpers/dates';
import { fromDictionary } from '../../../navigation/fromDictionary';
import { pick } from '../../../navigation/pick';
import { type Entries, gradesOf, inOwnWords, type Owner, shownEntries, startOn } from './entries';

interface Asked {
  columns?: EntryColumn[] | null;
  owner: Owner;
  /** The record, with what was filled in for it. */
  values: Entries & { expTypeId?: Id | null };
  /** The record as it was entered. */
  entered?: Entries;
  isCorrected?: boolean;
}

type Typed = number | string | null | undefined;

/** Nobody drives, or stays, for less than nothing. */
const numberFault = (text: Typed) => amountFault(text ?? '', { min: 0 });

/** What an expense type asks for beside the amount. */
export const entryRows = ({ columns, owner, values, entered, isCorrected }: Asked): FormTable<Entries> =>
  shownEntries(columns, owner).map(({ column, entry }) => {
    const { missing, pickerTitle = '' } = { ...entry, ...(isCorrected && inOwnWords(column)) };
    const isRequired = isOn(column.notNull);
    const row = { title: column.colLabel ?? '', required: isRequired && missing };
    if (entry.kind === 'date') {
      const { member } = entry;
      const start = member === 'endTime' ? values.startTime : undefined;
      const movesEnd = member === 'startTime' && owner === 'receipt';
      return {
        ...row,
        ...lastDayFrom(start),
        field: member,
        changes: (day) => ({
          ...(movesEnd && day ? startOn(values, day) : { [member]: day }),
          // Counted anew.
          ...(member !== 'incurredDate' && { hotelNights: undefined }),
        }),
      };
    }
    if (entry.kind === 'choice') {
      const { member, tableName } = entry;
      const grades =
        member === 'serviceGrade' && owner === 'receipt' ? gradesOf(values.expTypeId) : undefined;
      return {
        ...row,
        row: 'named',
        field: member,
        pick: tableName
          ? fromDictionary(tableName, pickerTitle, grades)
          : (value) => pick('RegionSelectModal', { value }),
      };
    }
    const { member, isNumber } = entry;
    const blankFault = (text: Typed) => (isRequired && text && !String(text).trim() ? missing : undefined);
    return {
      ...row,
      row: 'text',
      field: member,
      textInputKeyboardType: isNumber ? 'decimal-pad' : undefined,
      isOffered: isNumber && entered?.[member] == null,
      check: isNumber ? numberFault : blankFault,
      // What is absent would be filled in once more.
      changes: (text: Typed) => ({ [member]: text ?? '' }),
    };
  });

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
