import { act, defineModel } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';

export const timeSettle = defineModel('timeSettle', '时间决定', {
  state: {},
  flags: 'model',
  clear: false,
  effects: {
    start: act(timeApi.timeSettleStart, { also: 'sessionId punch' }),
    stop: act(timeApi.timeSettleStop, { also: 'sessionId punch fileIdList' }),
    statusSet: act(timeApi.timeSettleStatusSet, { also: 'sessionId punch' }),
    workGroupListGet: act(timeApi.timeSettleWorkGroupListGet, { also: 'sessionId startDate endDate' }),
    workGroupPeriodListGet: act(timeApi.timeSettleWorkGroupPeriodListGet),
    query: act(timeApi.timeSettleQuery, { fields: 'sessionId' }),
    detailGet: act(timeApi.timeSettleDetailsGet),
  },
});
