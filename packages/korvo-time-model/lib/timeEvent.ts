import { act, defineModel } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';

export const timeEvent = defineModel('timeEvent', '时间时间', {
  state: {},
  flags: 'model',
  clear: false,
  effects: {
    query: act(timeApi.timeEventQuery),
    add: act(timeApi.timeEventAdd),
    delete: act(timeApi.timeEventDelete),
  },
});
