import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { basicApi } from '@vorund/korvo-ws-api';

const state = {
  profileTypeList: [] as Json[],
  loadingProfileTypeList: false,
  profileTypeDetail: null as Json,
  loadingProfileTypeDetail: false,
  objectProfileType: null as Json,
  loadingObjectProfileType: false,
};

export const profileType = defineModel('profileType', '描述模板', {
  state,
  effects: {
    listGet: load(basicApi.profileTypeListGet, 'profileTypeList', 'loadingProfileTypeList'),
    detailGet: load(basicApi.profileTypeDetailGet, 'profileTypeDetail', 'loadingProfileTypeDetail'),
    objectProfileTypeGet: load(
      basicApi.profileTypeObjectProfileTypeGet,
      'objectProfileType',
      'loadingObjectProfileType',
    ),
    add: act(basicApi.profileTypeAdd),
    update: act(basicApi.profileTypeUpdate),
    delete: act(basicApi.profileTypeDelete),
  },
});
