import { act, defineModel } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';

const state = {
  loadingTimeAutoDailyProc: false,
  loadingTimeAutoWeeklyProc: false,
};

export const timeAuto = defineModel('timeAuto', '时间自动处理', {
  state,
  clear: false,
  effects: {
    dailyProc: act(timeApi.timeAutoDailyProc, 'loadingTimeAutoDailyProc'),
    weeklyProc: act(timeApi.timeAutoWeeklyProc, 'loadingTimeAutoWeeklyProc'),
  },
});
