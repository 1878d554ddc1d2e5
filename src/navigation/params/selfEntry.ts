import type { Linkman, PersonEdu } from '@vorund/korvo-hr-model/lib/records/person';

/** A list that the opening screen holds until it is saved. */
export interface HeldList<T> {
  records: T[];
  onChange(records: T[]): void;
}

export interface HeldRecord<T> {
  record?: T;
  onDone(record: T): void;
}

export type SelfEntryParams = {
  SelfPersonEntry: undefined;
  SelfPersonLinkMansEntry: HeldList<Linkman>;
  SelfPersonLinkMansEntryEdit: HeldRecord<Linkman>;
  SelfPersonEduEntry: HeldList<PersonEdu>;
  SelfPersonEduEntryEdit: HeldRecord<PersonEdu>;
};
