import { screen } from '../../navigation/screen';

const assignments = (title: string) => screen(() => require('./Employment/EnoAssignments'), title);

export const myRoutes = {
  PersonalInfor: screen(() => require('./Person/PersonalInfor'), '个人信息'),
  PersonBasic: screen(() => require('./Person/PersonBasic'), '基本信息'),
  PersonalIdentity: screen(() => require('./Person/PersonalIdentity'), '出生信息'),
  PersonalAddress: screen(() => require('./Person/PersonalAddress'), '联系信息'),
  PersonEdu: screen(() => require('./Person/PersonEdu'), '学历教育'),
  PersonalLinkman: screen(() => require('./Person/PersonalLinkman'), '联系人'),
  PersonalPhysiology: screen(() => require('./Person/PersonalPhysiology'), '生理信息'),
  PersonalBankAccount: screen(() => require('./Person/PersonalBankAccount'), '银行账户'),
  PersonalPicture: screen(() => require('./Person/PersonalPicture'), '复印件'),
  PersonHolo: screen(() => require('./Person/PersonHolo')),
  EnoBasic: screen(() => require('./Employment/EnoBasic'), '工作信息'),
  EnoGeneral: screen(() => require('./Employment/EnoGeneral'), '通用'),
  EnoEmploy: screen(() => require('./Employment/EnoEmploy'), '雇佣信息'),
  EnoOrg: assignments('部门'),
  EnoJob: assignments('职位'),
  EnoPos: assignments('岗位'),
  EnoReportTo: assignments('汇报人'),
  EnoLoc: assignments('地点'),
  EnoPayMethod: assignments('支付方式'),
  SelfLaborContract: screen(() => require('./Pay/SelfLaborContract'), '劳动合同'),
  SelfLaborContractDetail: screen(() => require('./Pay/SelfLaborContractDetail'), '劳动合同详情'),
  SelfPayroll: screen(() => require('./Pay/SelfPayroll'), '工资条'),
  SelfPayrollDetail: screen(() => require('./Pay/SelfPayrollDetail'), '工资详情'),
  SelfExpLoan: screen(() => require('./Loans/SelfExpLoan'), '单位借款'),
  SelfExpCashAdvanceRepay: screen(() => require('./Loans/SelfExpCashAdvanceRepay'), '预支借款还款'),
  SelfExpenseLoanFLowQuery: screen(() => require('./Loans/SelfExpenseLoanFLowQuery'), '借款还款流水'),
  SelfExpenseSum: screen(() => require('./Loans/SelfExpenseSum'), '费用报销统计'),
};
