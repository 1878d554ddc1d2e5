import type { AddressBookNode } from '@vorund/korvo-hr-model/lib/records/addressBook';
import { groupBy } from '../../helpers/groupBy';

/** Colleagues by chat identity. Behind a name that several have stands their unit. */
export function namesOf(nodes: AddressBookNode[]) {
  // Who works in several units stands in the book several times.
  const people = [...new Map(nodes.map((node) => [node.jid, node])).values()];
  const namesakes = groupBy(people, ({ name }) => name);
  return new Map(
    people.map(({ jid, name, orgs }) => {
      const unit = namesakes.get(name)?.length === 1 ? undefined : orgs?.[0]?.name;
      return [jid, unit ? `${name}（${unit}）` : name];
    }),
  );
}
