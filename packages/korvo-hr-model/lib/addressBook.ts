import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { hrApi } from '@vorund/korvo-ws-api';
import type { AddressBook } from './records/addressBook';

export const addressBook = defineModel('addressBook', '企业通讯录', {
  state: {
    primary: null as AddressBook | null,
    addressBookRestrictList: [] as Json[],
    addressBookRestrict: null as Json,
    addressBookRestrictEnoList: [] as Json[],
  },
  effects: {
    primaryGet: load(hrApi.addressBookPrimaryGet, 'primary'),
    primarySave: act(hrApi.addressBookPrimarySave, { flag: 'saving' }),
    userOnlyFlagUpdate: act(hrApi.addressBookUserOnlyFlagUpdate),
    employTypeIdListUpdate: act(hrApi.addressBookEmployTypeIdListUpdate),
    enoStatusIdListUpdate: act(hrApi.addressBookEnoStatusIdListUpdate),
    restrictListGet: load(hrApi.addressBookRestrictListGet, 'addressBookRestrictList'),
    restrictGet: load(hrApi.addressBookRestrictGet, 'addressBookRestrict'),
    restrictDelete: act(hrApi.addressBookRestrictDelete),
    restrictListUpdate: act(hrApi.addressBookRestrictListUpdate),
    restrictEnoListGet: load(hrApi.addressBookRestrictEnoListGet, 'addressBookRestrictEnoList'),
    restrictFieldsListUpdate: act(hrApi.addressBookRestrictFieldsListUpdate),
    restrictUsersListUpdate: act(hrApi.addressBookRestrictUsersListUpdate),
  },
});
