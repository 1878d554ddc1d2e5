import type { OrgManager } from '@vorund/korvo-hr-model/lib/records/org';
import type { hrApi } from '@vorund/korvo-ws-api';
import dayjs from 'dayjs';
import { play } from '../play';
import { Refusal } from '../refusal';
import { type Company, nameIn, type Org } from '../world/company';
import { leaderOf } from '../world/employmentFile';
import { find } from '../world/versions';

const assignments = new WeakMap<Org, OrgManager[]>();

/** The newest first. */
function managersOf(company: Company, orgId: unknown): OrgManager[] {
  const org = find(company.orgs, orgId, '部门');
  const known = assignments.get(org);
  if (known) return known;
  const leader = leaderOf(company, org);
  const isByPosition = company.options.pos_management_model === 1;
  const managers: OrgManager[] = leader
    ? [
        {
          id: company.newId(),
          orgId: org.id,
          objectTypeId: isByPosition ? 'pos' : 'person',
          objectId: isByPosition ? leader.posId : leader.pid,
          dateFrom: company.regTime.slice(0, 10),
        },
      ]
    : [];
  assignments.set(org, managers);
  return managers;
}

const nameOf = ({ employees, positions }: Company, { objectTypeId, objectId }: OrgManager) =>
  objectTypeId === 'pos'
    ? nameIn(positions, objectId)
    : employees.find(({ pid }) => pid === String(objectId))?.fullname;

function findVersion(managers: OrgManager[], id: unknown) {
  const manager = managers.find((one) => one.id === String(id));
  if (!manager) throw new Refusal('记录不存在或已被删除');
  return manager;
}

const today = () => dayjs().format('YYYY-MM-DD');

export const unitManagers = play<typeof hrApi>({
  orgManagerHistoryGet: ({ orgId }, { company }) =>
    managersOf(company, orgId).map((manager) => ({ ...manager, objectName: nameOf(company, manager) })),
  orgManagerUpdate({ manager }, { company }) {
    const managers = managersOf(company, manager.orgId);
    if (manager.id) Object.assign(findVersion(managers, manager.id), manager);
    else managers.unshift({ ...manager, id: company.newId() });
  },
  orgManagerChange({ manager }, { company }) {
    const managers = managersOf(company, manager.orgId);
    findVersion(managers, manager.id).dateTo = dayjs().subtract(1, 'day').format('YYYY-MM-DD');
    managers.unshift({ ...manager, id: company.newId(), dateFrom: today() });
  },
  orgManagerChangeBack({ orgId }, { company }) {
    const managers = managersOf(company, orgId);
    if (managers.length < 2) throw new Refusal('没有可以撤销的变更');
    managers.shift();
    managers[0].dateTo = undefined;
  },
});
