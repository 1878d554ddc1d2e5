import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';
import type { PunchRestriction } from './records/workGroup';

export const timeTcdRestrict = defineModel('timeTcdRestrict', '打卡限制', {
  state: {
    timeTcdRestrictList: [] as PunchRestriction[],
    timeTcdRestrictDetail: {} as PunchRestriction,
    timeTcdRestrictHistList: [] as PunchRestriction[],
    timeTcdRestrict: [] as Json,
  },
  flags: 'model',
  clear: false,
  effects: {
    listGet: load(timeApi.timeTcdRestrictListGet, 'timeTcdRestrictList', {
      flag: 'loadingTimeTcdRestrictList',
    }),
    detailGet: load(timeApi.timeTcdRestrictDetailGet, 'timeTcdRestrictDetail', {
      flag: 'loadingTimeTcdRestrictDetail',
    }),
    get: load(timeApi.timeTcdRestrictGet, 'timeTcdRestrict', { flag: 'loadingTimeTcdRestrict' }),
    add: act(timeApi.timeTcdRestrictAdd),
    update: act(timeApi.timeTcdRestrictUpdate),
    chang: act(timeApi.timeTcdRestrictChang),
    changeBack: act(timeApi.timeTcdRestrictChangeBack),
    delete: act(timeApi.timeTcdRestrictDelete),
    histGet: load(timeApi.timeTcdRestrictHistGet, 'timeTcdRestrictHistList'),
  },
});
