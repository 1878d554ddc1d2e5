import { act, defineModel, load } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';
import type { Schedule } from './records/shift';

export const timeSchedule = defineModel('timeSchedule', '排班表', {
  state: {
    timeScheduleList: [] as Schedule[],
    timeScheduleDetail: {} as Schedule,
    timeScheduleHistList: [] as Schedule[],
    timeScheduleRecDetail: {} as Schedule,
  },
  clear: false,
  effects: {
    listGet: load(timeApi.timeScheduleListGet, 'timeScheduleList', { flag: 'timeScheduleListLoading' }),
    detailGet: load(timeApi.timeScheduleDetailGet, 'timeScheduleDetail', {
      flag: 'timeScheduleDetailLoading',
    }),
    update: act(timeApi.timeScheduleUpdate),
    add: act(timeApi.timeScheduleAdd),
    chang: act(timeApi.timeScheduleChang),
    changeBack: act(timeApi.timeScheduleChangeBack),
    delete: act(timeApi.timeScheduleDelete),
    histGet: load(timeApi.timeScheduleHistGet, 'timeScheduleHistList', {
      flag: 'timeScheduleHistListLoading',
    }),
    recDetailGet: load(timeApi.timeScheduleRecDetailGet, 'timeScheduleRecDetail', {
      flag: 'timeScheduleRecDetailLoading',
    }),
  },
});
