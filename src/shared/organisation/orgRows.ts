import type { OrgTreeUnit } from '@vorund/korvo-hr-model/lib/records/tree';
import type { Id } from '@vorund/korvo-util';
import { groupBy } from '../../helpers/groupBy';
import { idString } from '../../helpers/idString';

export interface OrgRow {
  unit: OrgTreeUnit;
  /** How many units stand above it. */
  level: number;
}

/** The whole tree from top to bottom, each unit followed by those below it. */
export function orgRows(units: OrgTreeUnit[]): OrgRow[] {
  const children = groupBy(units, ({ parentObjectId }) => idString(parentObjectId || undefined));
  const below = (parentId: Id | undefined, level: number): OrgRow[] => {
    const inside = children.get(parentId) ?? [];
    // Each is shown once, though a unit may lack an id, or stand below itself.
    children.delete(parentId);
    return inside.flatMap((unit) => [{ unit, level }, ...below(idString(unit.objectId), level + 1)]);
  };
  return below(undefined, 0);
}
