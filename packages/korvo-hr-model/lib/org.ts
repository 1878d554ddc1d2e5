import { act, defineModel, load } from '@vorund/korvo-util';
import { hrApi } from '@vorund/korvo-ws-api';
import type { Org, OrgManager, PayOrgBankAccount } from './records/org';

const state = {
  orgList: [] as Org[],
  loadingOrgList: false,
  orgDetail: null as Org | null,
  loadingOrgDetail: false,
  orgHistory: [] as Org[],
  loadingOrgHistory: false,
  orgManagerHistory: [] as OrgManager[],
  loadingOrgManagerHistory: false,
  payOrgBankAccountList: [] as PayOrgBankAccount[],
  loadingPayOrgBankAccountList: false,
  payOrgBankAccount: null as PayOrgBankAccount | null,
  loadingPayOrgBankAccount: false,
  orgImporting: false,
};

export const org = defineModel('org', '部门', {
  state,
  effects: {
    list: load(hrApi.orgListGet, 'orgList', 'loadingOrgList'),
    detail: load(hrApi.orgBasicGet, 'orgDetail', 'loadingOrgDetail'),
    add: act(hrApi.orgAdd),
    delete: act(hrApi.orgDelete),
    update: act(hrApi.orgBasicUpdate),
    change: act(hrApi.orgBasicChange),
    changeBack: act(hrApi.orgBasicChangeBack),
    history: load(hrApi.orgBasicHistGet, 'orgHistory', 'loadingOrgHistory'),
    import: act(hrApi.orgImport, 'orgImporting'),
    managerHistoryGet: load(hrApi.orgManagerHistoryGet, 'orgManagerHistory', 'loadingOrgManagerHistory'),
    managerUpdate: act(hrApi.orgManagerUpdate),
    managerChange: act(hrApi.orgManagerChange),
    managerChangeBack: act(hrApi.orgManagerChangeBack),
    payOrgBankAccountListGet: load(
      hrApi.orgPayOrgBankAccountListGet,
      'payOrgBankAccountList',
      'loadingPayOrgBankAccountList',
      { also: 'orgId' },
    ),
    payOrgBankAccountGet: load(
      hrApi.orgPayOrgBankAccountGet,
      'payOrgBankAccount',
      'loadingPayOrgBankAccount',
    ),
    payOrgBankAccountAdd: act(hrApi.orgPayOrgBankAccountAdd, undefined, {
      fields: 'sessionId orgBank orgId',
    }),
    payOrgBankAccountUpdate: act(hrApi.orgPayOrgBankAccountUpdate),
    payOrgBankAccountDelete: act(hrApi.orgPayOrgBankAccountDelete, undefined, { fields: 'sessionId id' }),
    payOrgBankAccountActiveSet: act(hrApi.orgPayOrgBankAccountActiveSet),
    payOrgBankAccountInactiveSet: act(hrApi.orgPayOrgBankAccountInactiveSet),
    payOrgBankAccountPrimarySet: act(hrApi.orgPayOrgBankAccountPrimarySet),
  },
});
