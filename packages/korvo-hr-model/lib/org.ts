import { act, defineModel, load } from '@vorund/korvo-util';
import { hrApi } from '@vorund/korvo-ws-api';
import type { Org, OrgManager, PayOrgBankAccount } from './records/org';

export const org = defineModel('org', '部门', {
  state: {
    orgList: [] as Org[],
    orgDetail: null as Org | null,
    orgHistory: [] as Org[],
    orgManagerHistory: [] as OrgManager[],
    payOrgBankAccountList: [] as PayOrgBankAccount[],
    payOrgBankAccount: null as PayOrgBankAccount | null,
  },
  effects: {
    list: load(hrApi.orgListGet, 'orgList'),
    detail: load(hrApi.orgBasicGet, 'orgDetail'),
    add: act(hrApi.orgAdd),
    delete: act(hrApi.orgDelete),
    update: act(hrApi.orgBasicUpdate),
    change: act(hrApi.orgBasicChange),
    changeBack: act(hrApi.orgBasicChangeBack),
    history: load(hrApi.orgBasicHistGet, 'orgHistory'),
    import: act(hrApi.orgImport, { flag: 'orgImporting' }),
    managerHistoryGet: load(hrApi.orgManagerHistoryGet, 'orgManagerHistory'),
    managerUpdate: act(hrApi.orgManagerUpdate),
    managerChange: act(hrApi.orgManagerChange),
    managerChangeBack: act(hrApi.orgManagerChangeBack),
    payOrgBankAccountListGet: load(hrApi.orgPayOrgBankAccountListGet, 'payOrgBankAccountList', {
      also: 'orgId',
    }),
    payOrgBankAccountGet: load(hrApi.orgPayOrgBankAccountGet, 'payOrgBankAccount'),
    payOrgBankAccountAdd: act(hrApi.orgPayOrgBankAccountAdd, { fields: 'sessionId orgBank orgId' }),
    payOrgBankAccountUpdate: act(hrApi.orgPayOrgBankAccountUpdate),
    payOrgBankAccountDelete: act(hrApi.orgPayOrgBankAccountDelete, { fields: 'sessionId id' }),
    payOrgBankAccountActiveSet: act(hrApi.orgPayOrgBankAccountActiveSet),
    payOrgBankAccountInactiveSet: act(hrApi.orgPayOrgBankAccountInactiveSet),
    payOrgBankAccountPrimarySet: act(hrApi.orgPayOrgBankAccountPrimarySet),
  },
});
