import { screen } from '../../navigation/screen';

export const myRoutes = {
  PersonalInfor: screen(() => require('./Person/PersonalInfor'), '个人信息'),
  PersonBasic: screen(() => require('./Person/PersonBasic'), '基本信息'),
  PersonalIdentity: screen(() => require('./Person/PersonalIdentity'), '出生信息'),
  PersonalAddress: screen(() => require('./Person/PersonalAddress'), '联系信息'),
  PersonEdu: screen(() => require('./Person/PersonEdu'), '学历教育'),
  PersonalLinkman: screen(() => require('./Person/PersonalLinkman'), '联系人'),
  PersonalPhysiology: screen(() => require('./Person/PersonalPhysiology'), '生理信息'),
  PersonalBankAccount: screen(() => require('./Person/PersonalBankAccount'), '银行账户'),
};
