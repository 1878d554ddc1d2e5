import { act, defineModel, load } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';
import type { Schedule } from './records/shift';

const state = {
  timeScheduleList: [] as Schedule[],
  timeScheduleListLoading: false,
  timeScheduleDetail: {} as Schedule,
  timeScheduleDetailLoading: false,
  timeScheduleHistList: [] as Schedule[],
  timeScheduleHistListLoading: false,
  timeScheduleRecDetail: {} as Schedule,
  timeScheduleRecDetailLoading: false,
};

export const timeSchedule = defineModel('timeSchedule', '排班表', {
  state,
  clear: false,
  effects: {
    listGet: load(timeApi.timeScheduleListGet, 'timeScheduleList', 'timeScheduleListLoading'),
    detailGet: load(timeApi.timeScheduleDetailGet, 'timeScheduleDetail', 'timeScheduleDetailLoading'),
    update: act(timeApi.timeScheduleUpdate),
    add: act(timeApi.timeScheduleAdd),
    chang: act(timeApi.timeScheduleChang),
    changeBack: act(timeApi.timeScheduleChangeBack),
    delete: act(timeApi.timeScheduleDelete),
    histGet: load(timeApi.timeScheduleHistGet, 'timeScheduleHistList', 'timeScheduleHistListLoading'),
    recDetailGet: load(
      timeApi.timeScheduleRecDetailGet,
      'timeScheduleRecDetail',
      'timeScheduleRecDetailLoading',
    ),
  },
});
