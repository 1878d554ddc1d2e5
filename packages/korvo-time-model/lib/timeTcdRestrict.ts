import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';
import type { PunchRestriction } from './records/punch';

const state = {
  timeTcdRestrictList: [] as PunchRestriction[],
  loadingTimeTcdRestrictList: false,
  timeTcdRestrictDetail: {} as PunchRestriction,
  loadingTimeTcdRestrictDetail: false,
  loadingTimeTcdRestrictAdd: false,
  loadingTimeTcdRestrictUpdate: false,
  loadingTimeTcdRestrictChang: false,
  loadingTimeTcdRestrictChangeBack: false,
  loadingTimeTcdRestrictDelete: false,
  timeTcdRestrictHistList: [] as PunchRestriction[],
  loadingTimeTcdRestrictHistGet: false,
  loadingTimeTcdRestrict: false,
  timeTcdRestrict: [] as Json,
};

export const timeTcdRestrict = defineModel('timeTcdRestrict', '打卡限制', {
  state,
  clear: false,
  effects: {
    listGet: load(timeApi.timeTcdRestrictListGet, 'timeTcdRestrictList', 'loadingTimeTcdRestrictList'),
    detailGet: load(
      timeApi.timeTcdRestrictDetailGet,
      'timeTcdRestrictDetail',
      'loadingTimeTcdRestrictDetail',
    ),
    get: load(timeApi.timeTcdRestrictGet, 'timeTcdRestrict', 'loadingTimeTcdRestrict'),
    add: act(timeApi.timeTcdRestrictAdd, 'loadingTimeTcdRestrictAdd'),
    update: act(timeApi.timeTcdRestrictUpdate, 'loadingTimeTcdRestrictUpdate'),
    chang: act(timeApi.timeTcdRestrictChang, 'loadingTimeTcdRestrictChang'),
    changeBack: act(timeApi.timeTcdRestrictChangeBack, 'loadingTimeTcdRestrictChangeBack'),
    delete: act(timeApi.timeTcdRestrictDelete, 'loadingTimeTcdRestrictDelete'),
    histGet: load(timeApi.timeTcdRestrictHistGet, 'timeTcdRestrictHistList', 'loadingTimeTcdRestrictHistGet'),
  },
});
