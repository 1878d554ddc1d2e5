import { act, defineModel } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';

const state = {
  loadingTimeEventQuery: false,
  loadingTimeEventAdd: false,
  loadingTimeEventDelete: false,
};

export const timeEvent = defineModel('timeEvent', '时间时间', {
  state,
  clear: false,
  effects: {
    query: act(timeApi.timeEventQuery, 'loadingTimeEventQuery'),
    add: act(timeApi.timeEventAdd, 'loadingTimeEventAdd'),
    delete: act(timeApi.timeEventDelete, 'loadingTimeEventDelete'),
  },
});
