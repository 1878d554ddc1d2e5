import { hrModelActions as hr } from '@vorund/korvo-hr-model/lib/actions';
import type { Org } from '@vorund/korvo-hr-model/lib/records/org';
import type { OrgTree } from '@vorund/korvo-hr-model/lib/records/tree';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { groupBy } from '../../helpers/groupBy';
import { idString } from '../../helpers/idString';
import { read } from '../../helpers/read';
import { listOf } from '../../helpers/records';

const nameOf = ({ name }: Org) => name;

/** Names units in a list. Each branch may have its 财务部: behind such a name stands the unit above it. */
export function useUnitNames(units: Org[]) {
  const [tree, setTree] = useState<OrgTree | null>();
  const namesakes = useMemo(
    () => new Set([...groupBy(units, nameOf)].flatMap(([name, several]) => (several.length > 1 ? name : []))),
    [units],
  );
  const hasNamesakes = namesakes.size > 0;
  useEffect(() => {
    if (hasNamesakes)
      void read(hr.orgtreePrimary(), { isQuiet: true }).then((answer) => setTree(answer?.data));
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
