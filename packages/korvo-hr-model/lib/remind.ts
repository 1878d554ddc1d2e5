import { absent, act, defineModel, type Json, load } from '@vorund/korvo-util';
import { basicApi } from '@vorund/korvo-ws-api';

const state = { remindRoleList: [] as Json[], loadingRemindRoleList: false };

export const remind = defineModel('remind', '提醒', {
  state,
  effects: {
    primarySave: act(absent('remindDoRemind'), undefined, { fields: 'cid today' }),
    roleListGet: load(basicApi.roleRemindRoleListGet, 'remindRoleList', 'loadingRemindRoleList'),
  },
});
