import type {
  EnteredPicture,
  Linkman,
  PersonAddress,
  PersonBankAccount,
  PersonBasic,
  PersonEdu,
  PersonIdentity,
  PersonSummary,
  Physiology,
} from '@vorund/korvo-hr-model/lib/records/person';
import type { HeldList, HeldRecord } from './held';

/** What employees enter about themselves. The screens of a part hand it back to the one that holds the whole. */
export type SelfEntryParams = {
  PersonalData: undefined;
  SelfPersonEntry: undefined;
  SelfPersonBasicEntry: HeldRecord<PersonBasic>;
  SelfPersonIdentityEntry: HeldRecord<PersonIdentity>;
  SelfPersonAddressEntry: HeldRecord<PersonAddress>;
  SelfPersonEduEntry: HeldList<PersonEdu>;
  SelfPersonEduEntryEdit: HeldRecord<PersonEdu>;
  SelfPersonLinkMansEntry: HeldList<Linkman>;
  SelfPersonLinkMansDetailEntry: HeldRecord<Linkman>;
  SelfPersonLinkMansEntryEdit: HeldRecord<Linkman>;
  /** The colours belong to the birth record. */
  SelfPersonPhysiologyEntry: HeldRecord<Pick<PersonSummary, 'birth' | 'physiology'>>;
  SelfPersonPhysiologyEntryEdit:
    | ({ actionType: 'Color' } & HeldRecord<PersonIdentity>)
    | ({ actionType: 'BWH' } & HeldRecord<Physiology>);
  SelfPersonBankAcountEntry: HeldList<PersonBankAccount>;
  SelfPersonBankAcountEntryEdit: HeldRecord<PersonBankAccount>;
  SelfPersonPictureEntry: HeldList<EnteredPicture>;
};
