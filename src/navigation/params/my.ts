import type { PersonAttribute } from '@vorund/korvo-hr-model/lib/records/person';
import type { PaySlip } from '@vorund/korvo-payroll-model/lib/records/myPayroll';
import type { Id } from '@vorund/korvo-util';

/** Whom a record is about. Without anybody it is the signed-in person's own, which `context` says too. */
export interface PersonRecord {
  person?: { pid?: Id; pno?: string; primaryEnoId?: Id; fullname?: string; orgId?: Id };
  /** People see their own records with the private parts masked, and change nothing there. */
  context?: 'self';
}

export interface EmploymentRecord extends PersonRecord {
  eno?: { id?: Id; pid?: Id; name?: string };
}

export type MyParams = {
  PersonalInfor: PersonRecord;
  PersonBasic: PersonRecord;
  PersonalIdentity: PersonRecord & { personAttribute?: PersonAttribute };
  PersonalAddress: PersonRecord;
  PersonEdu: PersonRecord;
  PersonalLinkman: PersonRecord;
  PersonalPhysiology: PersonRecord;
  PersonalBankAccount: PersonRecord;
  PersonalPicture: PersonRecord;
  PersonHolo: PersonRecord;
  EnoBasic: PersonRecord;
  EnoGeneral: EmploymentRecord;
  EnoEmploy: EmploymentRecord;
  EnoOrg: EmploymentRecord;
  EnoJob: EmploymentRecord;
  EnoPos: EmploymentRecord;
  EnoReportTo: EmploymentRecord;
  EnoLoc: EmploymentRecord;
  EnoPayMethod: EmploymentRecord;
  SelfLaborContract: undefined;
  SelfLaborContractDetail: { contractId?: Id };
  SelfPayroll: undefined;
  SelfPayrollDetail: { myPayroll: PaySlip };
  SelfExpLoan: undefined;
  SelfExpCashAdvanceRepay: undefined;
  SelfExpenseLoanFLowQuery: undefined;
  SelfExpenseSum: undefined;
  MySetup: undefined;
  MySmtp: undefined;
  MyAccount: undefined;
  MyFullNameChange: { fullName?: string };
  MyAccontMobile: undefined;
  ChangeMyMobile: undefined;
  /** The token names the request for the code. Some services send the code along. */
  ChangeMyMobileVerificationCode: { token?: string; code?: string; mobile: string };
  Unbind: { type: 'wechat' | 'alipay' };
  Feedback: undefined;
  MyCompany: { companyName?: string };
  MyCompanyQR: { companyName?: string };
  RegisterMyNewCompany: undefined;
};
