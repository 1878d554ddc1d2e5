import type { Linkman, PersonEdu } from '@vorund/korvo-hr-model/lib/records/person';
import type { HeldList, HeldRecord } from '../../containers/SelfEntry/heldRecords';

export type SelfEntryParams = {
  SelfPersonEntry: undefined;
  SelfPersonLinkMansEntry: HeldList<Linkman>;
  SelfPersonLinkMansEntryEdit: HeldRecord<Linkman>;
  SelfPersonEduEntry: HeldList<PersonEdu>;
  SelfPersonEduEntryEdit: HeldRecord<PersonEdu>;
};
