import { screen } from '../../navigation/screen';

export const loginRoutes = {
  LoginSelectMyOneCompany: screen(() => require('./LoginSelectMyOneCompany'), '选择企业'),
  LoginSelectMyOneRole: screen(() => require('./LoginSelectMyOneRole'), '选择权限'),
  LoginInviteList: screen(() => require('./LoginInviteList'), '企业邀请'),
  LoginInviteAccept: screen(() => require('./LoginInviteAccept'), '加入企业'),
  LoginSearchCompany: screen(() => require('./LoginSearchCompany'), '查找企业'),
  LoginJoinCompany: screen(() => require('./LoginJoinCompany'), '加入企业'),
  LoginJoinCompanyByQR: screen(() => require('./LoginJoinCompanyByQR'), '加入企业'),
  LoginJoinCompanySubmitName: screen(() => require('./LoginJoinCompanySubmitName'), '真实姓名'),
  LoginRegisterCompany: screen(() => require('./LoginRegisterCompany'), '企业注册'),
};
