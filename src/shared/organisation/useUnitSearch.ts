import type { OrgTreeUnit } from '@vorund/korvo-hr-model/lib/records/tree';
import { useMemo } from 'react';
import { useNameSearch } from '../useNameSearch';
import { withThoseAbove } from './orgRows';

const nameOf = ({ objectName }: OrgTreeUnit) => objectName;

/** Finds units in the tree by their names, and keeps those above them in sight. */
export function useUnitSearch(units: OrgTreeUnit[]) {
  const { found, ...search } = useNameSearch(units, nameOf);
  return { ...search, found: useMemo(() => (found ? withThoseAbove(units, found) : units), [units, found]) };
}
