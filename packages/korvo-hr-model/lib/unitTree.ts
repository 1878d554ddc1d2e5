import { type Envelope, type Json, SUCCESS, succeeded, type Tools } from '@vorund/korvo-util';
import { hrApi } from '@vorund/korvo-ws-api';
import type { OrgTreeUnit, UnitNode } from './records/tree';

interface Parts {
  /** Where the tree is stored, and the flag that shows that it loads. */
  key: string;
  flag: string;
  /** Reads what belongs to the units. */
  readMembers(): Promise<Envelope>;
  join(units: OrgTreeUnit[], members: Json[]): object[];
}

/** Reads the organisation tree, then what belongs to its units, and stores both as one flat list of nodes. */
export async function loadUnitTree(
  { payload, call, put, settle }: Tools,
  { key, flag, readMembers, join }: Parts,
) {
  const { sessionId, effectDate } = payload;
  const tree = await call(hrApi.treePrimaryGet, { sessionId, objectTypeId: 'org', effectDate });
  if (!succeeded(tree)) return settle(tree);
  const members = await readMembers();
  if (!succeeded(members)) return settle(members);
  const data = { nodes: join(tree.data?.nodes ?? [], members.data ?? []) };
  put({ type: 'updateState', payload: { [key]: data, [flag]: false } });
  settle({ code: SUCCESS, description: '', data });
}

/** The id of a unit's node. The prefix keeps it apart from the ids of other nodes. */
export const unitNodeId = (id: unknown, prefix = '') => (id ? `${prefix}${id}` : null);

export const unitNode = (unit: OrgTreeUnit, prefix = ''): UnitNode => ({
  id: `${prefix}${unit.objectId}`,
  name: unit.objectName,
  parentId: unitNodeId(unit.parentObjectId, prefix),
  type: 'org',
  data: unit,
});
