import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { basicApi } from '@vorund/korvo-ws-api';

export const profileType = defineModel('profileType', '描述模板', {
  state: {
    profileTypeList: [] as Json[],
    profileTypeDetail: null as Json,
    objectProfileType: null as Json,
  },
  effects: {
    listGet: load(basicApi.profileTypeListGet, 'profileTypeList'),
    detailGet: load(basicApi.profileTypeDetailGet, 'profileTypeDetail'),
    objectProfileTypeGet: load(basicApi.profileTypeObjectProfileTypeGet, 'objectProfileType'),
    add: act(basicApi.profileTypeAdd),
    update: act(basicApi.profileTypeUpdate),
    delete: act(basicApi.profileTypeDelete),
  },
});
