import { useDeferredValue, useMemo, useState } from 'react';
import { SearchField } from '../components/list/SearchField';
import { useReadings } from '../helpers/useReadings';

/** Fewer can be looked over. */
const ENOUGH_TO_SEARCH = 20;

/**
 * Finds rows by their names: gives a field to type into, if they are many, and what is found with it. Each search is read
 * from its beginning where its text is the list's `key`.
 */
export function useNameSearch<Row>(rows: Row[], nameOf: (row: Row) => string | undefined) {
  const [text, setText] = useState('');
  const [match, loadReadings] = useReadings();
  // On a slow phone the rows take longer than the next letter.
  const asked = useDeferredValue(text);
  const searched = asked.trim();
  const isSearching = searched !== '';
  // The readings of all names take a moment, which only a search is worth.
  const find = useMemo(
    () => (isSearching ? match(rows, nameOf) : undefined),
    [isSearching, match, rows, nameOf],
  );
  const found = useMemo(() => find?.(searched), [find, searched]);
  // Whoever has searched must be able to see all again, though some have been removed meanwhile.
  const field =
    rows.length < ENOUGH_TO_SEARCH && !isSearching ? null : (
      <SearchField value={text} onChange={setText} onFocus={loadReadings} />
    );
  return { field, found, searched, clear: () => setText('') };
}
