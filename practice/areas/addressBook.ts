import type { hrApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { type Company, emailOf, orgNameOf } from '../world/company';
import { jidOf } from '../world/worlds';

export const addressBook = play<typeof hrApi>({
  addressBookPrimaryGet: (_, { company }) => ({ book: JSON.stringify({ nodes: nodesOf(company) }) }),
});

/** Departments are folders, people the items in them. */
const nodesOf = (company: Company) => [
  ...company.orgs.map(({ orgId, name, parentOrgId }) => ({
    id: `org-${orgId}`,
    name,
    parentId: parentOrgId && `org-${parentOrgId}`,
    type: 'folder',
  })),
  ...company.employees.map((employee) => ({
    id: employee.pid,
    name: employee.fullname,
    parentId: `org-${employee.orgId}`,
    type: 'item',
    genderId: employee.genderId,
    jid: jidOf(employee.userId),
    mobile: employee.mobile,
    email: emailOf(employee),
    orgs: [{ name: orgNameOf(company, employee.orgId) }],
  })),
];
