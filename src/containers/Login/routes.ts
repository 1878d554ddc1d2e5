import { screen } from '../../navigation/screen';

export const loginRoutes = {
  LoginByPhoneNumber: screen(() => import('./LoginByPhoneNumber')),
  LoginSelectMyOneCompany: screen(() => import('./LoginSelectMyOneCompany'), '选择企业'),
  LoginSelectMyOneRole: screen(() => import('./LoginSelectMyOneRole'), '选择权限'),
  LoginInviteList: screen(() => import('./LoginInviteList'), '企业邀请'),
  LoginInviteAccept: screen(() => import('./LoginInviteAccept'), '加入企业'),
  LoginSearchCompany: screen(() => import('./LoginSearchCompany'), '查找企业'),
  LoginJoinCompany: screen(() => import('./LoginJoinCompany'), '加入企业'),
  LoginJoinCompanyByQR: screen(() => import('./LoginJoinCompanyByQR'), '加入企业'),
  LoginJoinCompanySubmitName: screen(() => import('./LoginJoinCompanySubmitName'), '真实姓名'),
  LoginRegisterCompany: screen(() => import('./LoginRegisterCompany'), '企业注册'),
};
