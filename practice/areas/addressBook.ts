import type { AddressBookNode } from '@vorund/korvo-hr-model/lib/records/addressBook';
import type { hrApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { type Company, emailOf, nameIn } from '../world/company';
import { jidOf } from '../world/jid';

export const addressBook = play<typeof hrApi>({
  addressBookPrimaryGet: (_, { company }) => ({ book: JSON.stringify({ nodes: nodesOf(company) }) }),
});

/** Departments are folders, people the items in them. */
const nodesOf = (company: Company): AddressBookNode[] => [
  ...company.orgs.map(({ id, name, parentId }) => ({ id, name, parentId, type: 'folder' as const })),
  ...company.employees.map((employee) => ({
    id: employee.pid,
    name: employee.fullname,
    parentId: employee.orgId,
    type: 'item' as const,
    genderId: employee.genderId,
    jid: employee.userId ? jidOf(employee.userId) : undefined,
    mobile: employee.mobile,
    email: emailOf(employee),
    orgs: [{ name: nameIn(company.orgs, employee.orgId) }],
  })),
];
