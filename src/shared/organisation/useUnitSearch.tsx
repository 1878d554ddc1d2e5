import type { OrgTreeUnit } from '@vorund/korvo-hr-model/lib/records/tree';
import { useMemo, useState } from 'react';
import { SearchField } from '../../components/list/SearchField';
import { useReadings } from '../../helpers/useReadings';
import { withThoseAbove } from './orgRows';

/** Fewer can be looked over. */
export const ENOUGH_TO_SEARCH = 20;

/** Finds units in the tree by their names, and keeps those above them in sight. */
export function useUnitSearch(units: OrgTreeUnit[]) {
  const [text, setText] = useState('');
  const [match, loadReadings] = useReadings();
  const isSearching = text.trim() !== '';
  // The readings of all names take a moment, which only a search is worth.
  const findByName = useMemo(
    () => (isSearching ? match(units, ({ objectName }) => objectName) : undefined),
    [isSearching, match, units],
  );
  const found = useMemo(
    () => (findByName ? withThoseAbove(units, findByName(text)) : units),
    [units, findByName, text],
  );
  const field =
    units.length < ENOUGH_TO_SEARCH ? null : (
      <SearchField value={text} onChange={setText} onFocus={loadReadings} />
    );
  return { field, found };
}
