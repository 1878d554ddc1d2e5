import type { Id } from '@vorund/korvo-util';

export interface AddressBook {
  /** JSON text of `{ nodes: AddressBookNode[] }`. */
  book?: string;
}

export interface AddressBookNode {
  id: Id;
  name?: string;
  /** Absent for the root folder. */
  parentId?: Id;
  /** An item is a person; the fields below are a person's. */
  type: 'folder' | 'item';
  genderId?: Id;
  /** The chat identity. */
  jid?: string;
  mobile?: string;
  email?: string;
  orgs?: { name?: string }[];
}
