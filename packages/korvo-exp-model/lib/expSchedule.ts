import { act, defineModel, load } from '@vorund/korvo-util';
import { expApi } from '@vorund/korvo-ws-api';
import type { TravelSchedule } from './records/schedule';

const state = {
  loadingDetail: false,
  detail: null as TravelSchedule | null,
};

export const expSchedule = defineModel('expSchedule', '行程单', {
  state,
  effects: {
    detailGet: load(expApi.scheduleDetailGet, 'detail', 'loadingDetail'),
    add: act(expApi.scheduleAdd),
    delete: act(expApi.scheduleDelete),
    update: act(expApi.scheduleUpdate),
  },
});
