/*
 * Keeps one travel schedule in `detail`, filled by `detailGet`; the three writes are given no
 * state key to put an answer in.
 */
import { act, defineModel, load } from '@vorund/korvo-util';
import { expApi } from '@vorund/korvo-ws-api';
import type { TravelSchedule } from './records/schedule';

export const expSchedule = defineModel('expSchedule', '行程单', {
  state: {
    detail: null as TravelSchedule | null,
  },
  effects: {
    detailGet: load(expApi.scheduleDetailGet, 'detail'),
    add: act(expApi.scheduleAdd),
    delete: act(expApi.scheduleDelete),
    update: act(expApi.scheduleUpdate),
  },
});
