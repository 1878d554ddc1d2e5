import type { Invitation } from '@vorund/korvo-basic-model/lib/records/session';

export interface FoundCompany {
  id: string;
  name: string;
  regionName?: string;
  regUserMobile?: string;
}

export type LoginParams = {
  AuthLoading: undefined;
  LoginByPhoneNumber: undefined;
  LoginSelectMyOneCompany: undefined;
  LoginSelectMyOneRole: undefined;
  LoginRegisterCompany: undefined;
  LoginInviteList: undefined;
  LoginInviteAccept: { invite: Invitation };
  LoginSearchCompany: undefined;
  LoginJoinCompany: { searchResultSet: FoundCompany[] };
  LoginJoinCompanyByQR: { companyId: string };
  LoginJoinCompanySubmitName: { companyId: string; companyName?: string };
};
