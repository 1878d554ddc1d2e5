import { act, defineModel } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';

const state = {
  loadingTimeSettleStart: false,
  loadingTimeSettleStop: false,
  loadingTimeSettleStatusSet: false,
  loadingTimeSettleWorkGroupListGet: false,
  loadingTimeSettleWorkGroupPeriodListGet: false,
  loadingTimeSettleQuery: false,
  loadingTimeSettleDetailGet: false,
};

export const timeSettle = defineModel('timeSettle', '时间决定', {
  state,
  clear: false,
  effects: {
    start: act(timeApi.timeSettleStart, 'loadingTimeSettleStart', { also: 'sessionId punch' }),
    stop: act(timeApi.timeSettleStop, 'loadingTimeSettleStop', { also: 'sessionId punch fileIdList' }),
    statusSet: act(timeApi.timeSettleStatusSet, 'loadingTimeSettleStatusSet', { also: 'sessionId punch' }),
    workGroupListGet: act(timeApi.timeSettleWorkGroupListGet, 'loadingTimeSettleWorkGroupListGet', {
      also: 'sessionId startDate endDate',
    }),
    workGroupPeriodListGet: act(
      timeApi.timeSettleWorkGroupPeriodListGet,
      'loadingTimeSettleWorkGroupPeriodListGet',
    ),
    query: act(timeApi.timeSettleQuery, 'loadingTimeSettleQuery', { fields: 'sessionId' }),
    detailGet: act(timeApi.timeSettleDetailsGet, 'loadingTimeSettleDetailGet'),
  },
});
