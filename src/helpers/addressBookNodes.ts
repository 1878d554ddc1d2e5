import type { AddressBookNode } from '@vorund/korvo-hr-model/lib/records/addressBook';

/** Folders and people of an address book as the service sends it; none of a text that cannot be read. */
export function nodesOf(book = ''): AddressBookNode[] {
  try {
    return JSON.parse(book)?.nodes ?? [];
  } catch {
    return [];
  }
}
