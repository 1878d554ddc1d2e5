import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { Org } from '@vorund/korvo-hr-model/lib/records/org';
import { useEffect, useMemo } from 'react';
import { tellApart } from '../../components/tellApart';
import { idString } from '../../helpers/idString';
import { read } from '../../helpers/read';
import { listOf } from '../../helpers/records';
import { useStore } from '../../helpers/store';

const nameOf = ({ name }: Org) => name;

/** Names units in a list. Each branch may have its 财务部: behind such a name stands the unit above it. */
export function useUnitNames(units: Org[]) {
  // The newest that was read, also by who has just moved units.
  const tree = useStore(({ orgtree }) => orgtree.tree);
  const hasNamesakes = new Set(units.map(nameOf)).size < units.length;
  useEffect(() => {
    if (hasNamesakes) void read(hr.orgtreePrimary(), { isQuiet: true });
  }, [hasNamesakes]);
  return useMemo(() => {
    const byId = new Map(listOf(tree?.nodes).map((node) => [idString(node.objectId), node]));
    const aboveOf = ({ orgId }: Org) =>
      byId.get(idString(byId.get(idString(orgId))?.parentObjectId ?? undefined));
    return tellApart(units, nameOf, (unit) => [aboveOf(unit)?.objectName]);
  }, [units, tree]);
}
