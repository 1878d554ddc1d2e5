import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { hrApi } from '@vorund/korvo-ws-api';
import type { AddressBook } from './records/addressBook';

const state = {
  primary: null as AddressBook | null,
  loadingPrimary: false,
  addressBookRestrictList: [] as Json[],
  loadingAddressBookRestrictList: false,
  addressBookRestrict: null as Json,
  loadingAddressBookRestrict: false,
  addressBookRestrictEnoList: [] as Json[],
  loadingAddressBookRestrictEnoList: false,
  saving: false,
};

export const addressBook = defineModel('addressBook', '企业通讯录', {
  state,
  effects: {
    primaryGet: load(hrApi.addressBookPrimaryGet, 'primary', 'loadingPrimary'),
    primarySave: act(hrApi.addressBookPrimarySave, 'saving'),
    userOnlyFlagUpdate: act(hrApi.addressBookUserOnlyFlagUpdate),
    employTypeIdListUpdate: act(hrApi.addressBookEmployTypeIdListUpdate),
    enoStatusIdListUpdate: act(hrApi.addressBookEnoStatusIdListUpdate),
    restrictListGet: load(
      hrApi.addressBookRestrictListGet,
      'addressBookRestrictList',
      'loadingAddressBookRestrictList',
    ),
    restrictGet: load(hrApi.addressBookRestrictGet, 'addressBookRestrict', 'loadingAddressBookRestrict'),
    restrictDelete: act(hrApi.addressBookRestrictDelete),
    restrictListUpdate: act(hrApi.addressBookRestrictListUpdate),
    restrictEnoListGet: load(
      hrApi.addressBookRestrictEnoListGet,
      'addressBookRestrictEnoList',
      'loadingAddressBookRestrictEnoList',
    ),
    restrictFieldsListUpdate: act(hrApi.addressBookRestrictFieldsListUpdate),
    restrictUsersListUpdate: act(hrApi.addressBookRestrictUsersListUpdate),
  },
});
