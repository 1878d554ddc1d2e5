import { act, defineModel } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';

const state = {
  loadingMyTimePunch: false,
  loadingMyTimePunchAbnomal: false,
  loadingMyTimePunchOutside: false,
  loadingMyTimePunchQuery: false,
  loadingMyTimeContextGet: false,
};

export const myTime = defineModel('myTime', '我的时间', {
  state,
  clear: false,
  effects: {
    punch: act(timeApi.myTimePunch, 'loadingMyTimePunch'),
    punchAbnomal: act(timeApi.myTimePunchAbnomal, 'loadingMyTimePunchAbnomal'),
    punchOutside: act(timeApi.myTimePunchOutside, 'loadingMyTimePunchOutside'),
    punchQuery: act(timeApi.myTimePunchQuery, 'loadingMyTimePunchQuery'),
    contextGet: act(timeApi.myTimeContextGet, 'loadingMyTimeContextGet'),
  },
});
