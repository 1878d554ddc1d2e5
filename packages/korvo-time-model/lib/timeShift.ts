import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';
import type { Shift } from './records/shift';

export const timeShift = defineModel('timeShift', '排班表', {
  state: {
    timeShiftList: [] as Shift[],
    timeShiftDetail: {} as Shift,
    timeShiftHistList: [] as Shift[],
    timeShift: [] as Json,
  },
  clear: false,
  effects: {
    listGet: load(timeApi.timeShiftListGet, 'timeShiftList', { flag: 'timeShiftListLoading' }),
    detailGet: load(timeApi.timeShiftDetailGet, 'timeShiftDetail', { flag: 'timeShiftDetailLoading' }),
    get: load(timeApi.timeShiftGet, 'timeShift', { flag: 'timeShiftLoading' }),
    add: act(timeApi.timeShiftAdd),
    update: act(timeApi.timeShiftUpdate),
    chang: act(timeApi.timeShiftChang),
    changeBack: act(timeApi.timeShiftChangeBack),
    delete: act(timeApi.timeShiftDelete, { flag: 'timeShiftDeleteLoading' }),
    histGet: load(timeApi.timeShiftHistGet, 'timeShiftHistList', { flag: 'timeShiftHistListLoading' }),
  },
});
