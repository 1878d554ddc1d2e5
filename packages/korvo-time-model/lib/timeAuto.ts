import { act, defineModel } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';

export const timeAuto = defineModel('timeAuto', '时间自动处理', {
  state: {},
  flags: 'model',
  clear: false,
  effects: {
    dailyProc: act(timeApi.timeAutoDailyProc),
    weeklyProc: act(timeApi.timeAutoWeeklyProc),
  },
});
