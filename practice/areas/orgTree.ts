import type { LostOrg, OrgTree, OrgTreeUnit } from '@vorund/korvo-hr-model/lib/records/tree';
import type { hrApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { Refusal } from '../refusal';
import type { Company, Org } from '../world/company';
import { changeBack, changeFrom, versionsOf } from '../world/versions';

/** Which unit stands below which: a copy of the units' own `parentId`, with versions. */
interface Structure {
  treeId: string;
  parents: Map<string, string | undefined>;
}

const structures = new WeakMap<Company, Structure>();

function structureOf(company: Company): Structure {
  const known = structures.get(company);
  if (known) return known;
  const structure = {
    treeId: company.newId(),
    parents: new Map(company.orgs.map(({ id, parentId }) => [id, parentId])),
  };
  structures.set(company, structure);
  return structure;
}

/** The units below one, each followed by its own. */
function unitsBelow(orgs: Org[], verId: string, parentId: string | undefined, depth: number): OrgTreeUnit[] {
  return orgs
    .filter((org) => (depth === 1 ? org === orgs[0] : org.parentId === parentId))
    .flatMap(({ id, name, code }) => [
      { verId, objectId: id, objectName: name, objectCode: code, parentObjectId: parentId ?? null, depth },
      ...unitsBelow(orgs, verId, id, depth + 1),
    ]);
}

/** The tree has to hold together: one top, and every unit somewhere below it. */
function parentsIn(company: Company, { nodes }: OrgTree) {
  const parents = new Map(
    (nodes ?? []).map(({ objectId, parentObjectId }) => [
      String(objectId),
      parentObjectId ? String(parentObjectId) : undefined,
    ]),
  );
  const [{ id: top }] = company.orgs;
  for (const id of parents.keys()) {
    const above = new Set<string | undefined>();
    let place: string | undefined = id;
    while (place && !above.has(place)) {
      above.add(place);
      place = parents.get(place);
    }
    if (!above.has(top)) throw new Refusal('部门架构不完整，不能保存');
  }
  if (!parents.has(top)) throw new Refusal('部门架构不完整，不能保存');
  return parents;
}

function place(company: Company) {
  const { parents } = structureOf(company);
  for (const org of company.orgs) org.parentId = parents.get(org.id);
}

export const orgTree = play<typeof hrApi>({
  treePrimaryGet(_, { company }): OrgTree {
    const structure = structureOf(company);
    const versions = versionsOf(company, structure);
    const [{ period }] = versions;
    const nodes = unitsBelow(company.orgs, period.id, undefined, 1);
    return { ...period, treeId: structure.treeId, verNo: versions.length, nodes };
  },
  treeLostOrgListGet: (_, { company: { orgs } }): LostOrg[] =>
    orgs
      .filter((org) => !org.parentId && org !== orgs[0])
      .map(({ id, name, code }) => ({ orgId: id, name, code })),
  treeUpdate({ tree }, { company }) {
    Object.assign(structureOf(company), { parents: parentsIn(company, tree) });
    place(company);
  },
  treeChange({ tree }, { company }) {
    changeFrom(company, structureOf(company), { parents: parentsIn(company, tree) });
    place(company);
  },
  treeChangeBack(_, { company }) {
    changeBack(company, structureOf(company));
    place(company);
  },
});
