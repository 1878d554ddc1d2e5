import type { LostOrg, OrgTree, OrgTreeUnit } from '@vorund/korvo-hr-model/lib/records/tree';
import type { Id } from '@vorund/korvo-util';
import { idString, isSameId } from '../../../../helpers/idString';
import { listOf } from '../../../../helpers/records';

/** What an editor has done to the tree, by unit: the parent that it moves below, or null where it leaves the tree. */
export type Moves = ReadonlyMap<Id | undefined, Id | null>;

/** The units of a version, followed by those that it has left out: they come to stand below the top. */
export function withLostUnits({ id: verId, nodes }: OrgTree, lost: LostOrg[]): OrgTreeUnit[] {
  const units = listOf(nodes);
  const parentObjectId = units.find(({ depth }) => depth === 1)?.objectId;
  const added = lost
    .filter(({ orgId }) => !units.some(({ objectId }) => isSameId(objectId, orgId)))
    .map(({ orgId: objectId, name: objectName, code: objectCode }) => ({
      verId,
      parentObjectId,
      objectId,
      objectName,
      objectCode,
      depth: 2,
    }));
  return [...units, ...added];
}

export const withMoves = (units: OrgTreeUnit[], moves: Moves) =>
  units.flatMap((unit) => {
    const parentObjectId = moves.get(idString(unit.objectId));
    if (parentObjectId === null) return [];
    return parentObjectId === undefined ? unit : { ...unit, parentObjectId };
  });

/** Why a unit cannot be moved below another. */
export function whyNotBelow(units: OrgTreeUnit[], unit: OrgTreeUnit, parentId?: Id): string | undefined {
  if (isSameId(unit.objectId, parentId)) return '不能移到自己下面';
  const byId = new Map(units.map((one) => [idString(one.objectId), one]));
  let above = byId.get(idString(parentId));
  if (!above) return '该部门已从架构中删除，不能作为上级部门';
  while (above) {
    if (isSameId(above.objectId, unit.objectId)) return '不能移到自己的下级部门下面';
    // Where units stand in a ring already, each is passed once.
    byId.delete(idString(above.objectId));
    above = byId.get(idString(above.parentObjectId ?? undefined));
  }
}

/** Why a unit cannot be taken out of the tree. */
export const whyNotRemoved = (units: OrgTreeUnit[], { objectId }: OrgTreeUnit) =>
  units.some(({ parentObjectId }) => parentObjectId && isSameId(parentObjectId, objectId))
    ? '请先移走或删除它的下级部门'
    : undefined;

/** Why moves cannot be made in a tree that a colleague has changed meanwhile. `moved` are its units after them. */
export function whyNotMoved(moved: OrgTreeUnit[], moves: Moves): string | undefined {
  for (const unit of moved) {
    const [id, parentId] = [unit.objectId, unit.parentObjectId ?? undefined].map(idString);
    const isConcerned = moves.has(id) || moves.get(parentId) === null;
    const fault = isConcerned && whyNotBelow(moved, unit, parentId);
    if (fault) return `${unit.objectName}${fault}`;
  }
}
