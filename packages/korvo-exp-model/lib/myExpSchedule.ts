/*
 * Reads and changes a person's own travel schedule. `add` is a `load`, since its answer is kept in
 * `myExpScheduleAddReturn`. The detail starts as an empty array, so its truthiness doesn't show
 * that a schedule was read.
 */
import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { expApi } from '@vorund/korvo-ws-api';
import type { TravelSchedule } from './records/schedule';

export const myExpSchedule = defineModel('myExpSchedule', '我的行程单', {
  state: {
    myExpScheduleDetail: [] as Json as TravelSchedule,
    myExpScheduleAddReturn: [] as Json[],
  },
  flags: 'model',
  effects: {
    detailGet: load(expApi.myExpScheduleDetailGet, 'myExpScheduleDetail', {
      flag: 'loadingMyExpScheduleDetail',
    }),
    add: load(expApi.myExpScheduleAdd, 'myExpScheduleAddReturn'),
    delete: act(expApi.myExpScheduleDelete),
    update: act(expApi.myExpScheduleUpdate),
  },
});
