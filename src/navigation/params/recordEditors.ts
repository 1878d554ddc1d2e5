import type { EnoAssignment, EnoBasic, EnoInstance } from '@vorund/korvo-hr-model/lib/records/eno';
import type {
  Linkman,
  PersonAddress,
  PersonAttribute,
  PersonBankAccount,
  PersonBasic,
  PersonEdu,
  PersonIdentity,
  Physiology,
} from '@vorund/korvo-hr-model/lib/records/person';
import type { EmploymentRecord, PersonRecord } from './my';

type Editor<Record = object> = PersonRecord & Record;

/** Takes the assignments that an employment has, to add one or to share the cost among them. */
type AssignmentsEditor = EmploymentRecord & { assignments: EnoAssignment[] };

/** Where who keeps the records changes what a record screen shows. */
export type RecordEditorParams = {
  PersonBasicEdit: Editor<{ personBasic?: PersonBasic; actionType: 'edit' | 'editBefore' | 'addBefore' }>;
  PersonalBasicChange: Editor<{ personBasic?: PersonBasic; actionType: 'change' }>;
  PersonalBasicHistory: { basic: PersonBasic };
  PersonalIdentityEdit: Editor<{ personIdentityInfor: PersonIdentity; personAttribute?: PersonAttribute }>;
  PersonalColorInfoEdit: Editor<{ personIdentityInfor: PersonIdentity }>;
  PersonalAddressEdit: Editor<{ personAddress?: PersonAddress }>;
  PersonalAddressChange: Editor<{ personAddress?: PersonAddress }>;
  PersonalAddressHistory: { basic: PersonAddress };
  PersonEduEdit: Editor<{ actionType: 'ADD' | 'EDIT'; personEduInfo?: PersonEdu; title: string }>;
  PersonalBWHInfoEdit: Editor<{ personPhysiologyList: Physiology[] }>;
  PersonalBWHInfoChange: Editor<{ personPhysiologyList: Physiology[] }>;
  PersonalLinkmanAdd: Editor<{ personLinkmanList: Linkman[] }>;
  PersonalLinkmanDetail: Editor<{ basic: Linkman; linkman: Linkman }>;
  PersonalLinkmanEdit: Editor<{ linkman: Linkman }>;
  PersonalBankAccountAdd: Editor<{ personBankAcountList: PersonBankAccount[] }>;
  PersonalBankAccountEdit: Editor<{ BankInfo: PersonBankAccount }>;
  PersonalBankAccountDetail: Editor<{ bank: PersonBankAccount }>;
  EnoGeneralEdit: EmploymentRecord & { enoBasic: EnoBasic };
  EnoEmployEdit: Editor<{ enoInstance: EnoInstance }>;
  EnoOrgAdd: AssignmentsEditor;
  EnoReportToAdd: AssignmentsEditor;
  EnoJobAdd: AssignmentsEditor;
  EnoPosAdd: AssignmentsEditor;
  EnoLocAdd: AssignmentsEditor;
  EnoPayMethodAdd: AssignmentsEditor;
  EnoOrgProportionsUpdate: AssignmentsEditor;
  EnoJobProportionsUpdate: AssignmentsEditor;
  EnoPosProportionsUpdate: AssignmentsEditor;
  EnoLocProportionsUpdate: AssignmentsEditor;
};
