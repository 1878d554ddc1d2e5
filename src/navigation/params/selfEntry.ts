import type { Linkman, PersonEdu } from '@vorund/korvo-hr-model/lib/records/person';
import type { HeldList, HeldRecord } from './held';

export type SelfEntryParams = {
  SelfPersonEntry: undefined;
  SelfPersonEduEntry: HeldList<PersonEdu>;
  SelfPersonEduEntryEdit: HeldRecord<PersonEdu>;
  SelfPersonLinkMansEntry: HeldList<Linkman>;
  SelfPersonLinkMansDetailEntry: HeldRecord<Linkman>;
  SelfPersonLinkMansEntryEdit: HeldRecord<Linkman>;
};
