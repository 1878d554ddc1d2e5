import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { expApi } from '@vorund/korvo-ws-api';
import type { TravelSchedule } from './records/schedule';

const state = {
  loadingMyExpScheduleDetail: false,
  loadingMyExpScheduleAdd: false,
  loadingMyExpScheduleDelete: false,
  loadingMyExpScheduleUpdate: false,
  myExpScheduleDetail: [] as Json as TravelSchedule,
  myExpScheduleAddReturn: [] as Json[],
};

export const myExpSchedule = defineModel('myExpSchedule', '我的行程单', {
  state,
  effects: {
    detailGet: load(expApi.myExpScheduleDetailGet, 'myExpScheduleDetail', 'loadingMyExpScheduleDetail'),
    add: load(expApi.myExpScheduleAdd, 'myExpScheduleAddReturn', 'loadingMyExpScheduleAdd'),
    delete: act(expApi.myExpScheduleDelete, 'loadingMyExpScheduleDelete'),
    update: act(expApi.myExpScheduleUpdate, 'loadingMyExpScheduleUpdate'),
  },
});
