import type { OrgTreeUnit } from '@vorund/korvo-hr-model/lib/records/tree';
import type { Id } from '@vorund/korvo-util';
import { groupBy } from '../../helpers/groupBy';
import { idString } from '../../helpers/idString';

export interface OrgRow {
  unit: OrgTreeUnit;
  /** How many units stand above it. */
  level: number;
  hasUnitsBelow: boolean;
}

/**
 * The tree from top to bottom, each unit followed by those below it, unless it is closed. Units that the top does not
 * lead to, because the one above is missing or they stand in a ring, come last: none is ever out of sight.
 */
export function orgRows(units: OrgTreeUnit[], isClosed = (_: Id | undefined) => false): OrgRow[] {
  const children = groupBy(units, ({ parentObjectId }) => idString(parentObjectId || undefined));
  const rows: OrgRow[] = [];
  function add(parentId: Id | undefined, level: number, isShown: boolean) {
    const inside = children.get(parentId) ?? [];
    // Each is shown once, though a unit may lack an id, or stand below itself.
    children.delete(parentId);
    for (const unit of inside) {
      const id = idString(unit.objectId);
      if (isShown) rows.push({ unit, level, hasUnitsBelow: children.has(id) });
      add(id, level + 1, isShown && !isClosed(id));
    }
  }
  add(undefined, 0, true);
  for (const parentId of children.keys()) add(parentId, 0, true);
  return rows;
}

/** Some of the units, and all that stand above them. */
export function withThoseAbove(units: OrgTreeUnit[], found: OrgTreeUnit[]): OrgTreeUnit[] {
  const byId = new Map(units.map((unit) => [idString(unit.objectId), unit]));
  const shown = new Set<OrgTreeUnit>();
  for (const one of found) {
    let unit: OrgTreeUnit | undefined = one;
    while (unit && !shown.has(unit)) {
      shown.add(unit);
      unit = byId.get(idString(unit.parentObjectId ?? undefined));
    }
  }
  return units.filter((unit) => shown.has(unit));
}
