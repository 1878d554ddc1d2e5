import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { Org } from '@vorund/korvo-hr-model/lib/records/org';
import { useCallback, useEffect, useMemo } from 'react';
import { groupBy } from '../../helpers/groupBy';
import { idString } from '../../helpers/idString';
import { read } from '../../helpers/read';
import { listOf } from '../../helpers/records';
import { useStore } from '../../helpers/store';

const nameOf = ({ name }: Org) => name;

/** Names units in a list. Each branch may have its 财务部: behind such a name stands the unit above it. */
export function useUnitNames(units: Org[]) {
  // The newest that was read, also by who has just moved units.
  const tree = useStore(({ orgtree }) => orgtree.tree);
  const namesakes = useMemo(
    () => new Set([...groupBy(units, nameOf)].flatMap(([name, several]) => (several.length > 1 ? name : []))),
    [units],
  );
  const hasNamesakes = namesakes.size > 0;
  useEffect(() => {
    if (hasNamesakes) void read(hr.orgtreePrimary(), { isQuiet: true });
  }, [hasNamesakes]);
  const byId = useMemo(
    () => new Map(listOf(tree?.nodes).map((node) => [idString(node.objectId), node])),
    [tree],
  );
  return useCallback(
    ({ orgId, name }: Org) => {
      const above = byId.get(idString(byId.get(idString(orgId))?.parentObjectId ?? undefined));
      return name && above && namesakes.has(name) ? `${name}（${above.objectName}）` : name;
    },
    [byId, namesakes],
  );
}
