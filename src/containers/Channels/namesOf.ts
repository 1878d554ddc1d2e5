import type { AddressBookNode } from '@vorund/korvo-hr-model/lib/records/addressBook';
import { tellApart } from '../../components/tellApart';

/** Colleagues by chat identity. Behind a name that several have stands their unit. */
export function namesOf(nodes: AddressBookNode[]) {
  // The book has a person once for each unit that they work in.
  const people = [...new Map(nodes.map((node) => [node.jid, node])).values()];
  const nameOf = tellApart(
    people,
    ({ name }) => name,
    ({ orgs }) => [orgs?.[0]?.name],
  );
  return new Map(people.map((person) => [person.jid, nameOf(person)]));
}
