import { act, defineModel } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';

export const myTime = defineModel('myTime', '我的时间', {
  state: {},
  flags: 'model',
  clear: false,
  effects: {
    punch: act(timeApi.myTimePunch),
    punchAbnomal: act(timeApi.myTimePunchAbnomal),
    punchOutside: act(timeApi.myTimePunchOutside),
    punchQuery: act(timeApi.myTimePunchQuery),
    contextGet: act(timeApi.myTimeContextGet),
  },
});
