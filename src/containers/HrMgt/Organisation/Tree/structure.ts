import type { LostOrg, OrgTree, OrgTreeUnit } from '@vorund/korvo-hr-model/lib/records/tree';
import type { Id } from '@vorund/korvo-util';
import { idString, isSameId } from '../../../../helpers/idString';

/** The units of a version, followed by those that it has left out: they come to stand below the top. */
export function withLostUnits({ id: verId, nodes }: OrgTree, lost: LostOrg[]): OrgTreeUnit[] {
  const units = nodes ?? [];
  const parentObjectId = units.find(({ depth }) => depth === 1)?.objectId;
  const added = lost.map(({ orgId: objectId, name: objectName, code: objectCode }) => ({
    verId,
    parentObjectId,
    objectId,
    objectName,
    objectCode,
    depth: 2,
  }));
  return [...units, ...added];
}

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

const byId = (units: OrgTreeUnit[]) => new Map(units.map((unit) => [idString(unit.objectId), unit]));

/**
 * What somebody has moved, taken out and added, done to the tree as it is by now: a colleague may have saved it since it was
 * opened.
 */
export function ontoNewest(newest: OrgTreeUnit[], opened: OrgTreeUnit[], edited: OrgTreeUnit[]) {
  const [now, before, after] = [newest, opened, edited].map(byId);
  const kept = newest.flatMap((unit) => {
    const id = idString(unit.objectId);
    const [was, is] = [before.get(id), after.get(id)];
    if (was && !is) return [];
    const isMoved = was && is && !isSameId(was.parentObjectId, is.parentObjectId);
    return isMoved ? { ...unit, parentObjectId: is.parentObjectId } : unit;
  });
  const added = edited.filter(
    ({ objectId }) => ![before, now].some((units) => units.has(idString(objectId))),
  );
  return [...kept, ...added];
}

/** Why that cannot be saved: what one has moved below a unit, another may have taken out, or moved below the first. */
export function whyNotWhole(newest: OrgTreeUnit[], changed: OrgTreeUnit[]): string | undefined {
  const [before, after] = [newest, changed].map(byId);
  for (const unit of changed) {
    const [id, parentId] = [unit.objectId, unit.parentObjectId ?? undefined].map(idString);
    const isMoved = !isSameId(before.get(id)?.parentObjectId, parentId);
    const isLeftAlone = before.has(parentId) && !after.has(parentId);
    const fault = parentId && (isMoved || isLeftAlone) && whyNotBelow(changed, unit, parentId);
    if (fault) return `${unit.objectName}${fault}`;
  }
}
