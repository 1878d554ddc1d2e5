import { act, defineModel } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';

const state = {
  loadingTimeAskQuery: false,
  loadingTimeAskDetailGet: false,
  loadingTimeAskWorkDaysGet: false,
  loadingTimeAskOvertimeDaysGet: false,
};

export const timeAsk = defineModel('timeAsk', '时间申请', {
  state,
  clear: false,
  effects: {
    query: act(timeApi.timeAskQuery, 'loadingTimeAskQuery'),
    detailGet: act(timeApi.timeAskDetailGet, 'loadingTimeAskDetailGet'),
    workDaysGet: act(timeApi.timeAskWorkDaysGet, 'loadingTimeAskWorkDaysGet'),
    overtimeDaysGet: act(timeApi.timeAskOvertimeDaysGet, 'loadingTimeAskOvertimeDaysGet'),
  },
});
