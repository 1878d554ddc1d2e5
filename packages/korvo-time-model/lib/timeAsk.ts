import { act, defineModel } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';

export const timeAsk = defineModel('timeAsk', '时间申请', {
  state: {},
  flags: 'model',
  clear: false,
  effects: {
    query: act(timeApi.timeAskQuery),
    detailGet: act(timeApi.timeAskDetailGet),
    workDaysGet: act(timeApi.timeAskWorkDaysGet),
    overtimeDaysGet: act(timeApi.timeAskOvertimeDaysGet),
  },
});
