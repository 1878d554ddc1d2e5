import { absent, act, defineModel, type Json, load } from '@vorund/korvo-util';
import { basicApi } from '@vorund/korvo-ws-api';

export const remind = defineModel('remind', '提醒', {
  state: { remindRoleList: [] as Json[] },
  effects: {
    primarySave: act(absent('remindDoRemind'), { fields: 'cid today' }),
    roleListGet: load(basicApi.roleRemindRoleListGet, 'remindRoleList'),
  },
});
