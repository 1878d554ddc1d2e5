import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';
import type { Shift } from './records/shift';

const state = {
  timeShiftList: [] as Shift[],
  timeShiftListLoading: false,
  timeShiftDetail: {} as Shift,
  timeShiftDetailLoading: false,
  timeShiftDeleteLoading: false,
  timeShiftHistList: [] as Shift[],
  timeShiftHistListLoading: false,
  timeShiftLoading: false,
  timeShift: [] as Json,
};

export const timeShift = defineModel('timeShift', '排班表', {
  state,
  clear: false,
  effects: {
    listGet: load(timeApi.timeShiftListGet, 'timeShiftList', 'timeShiftListLoading'),
    detailGet: load(timeApi.timeShiftDetailGet, 'timeShiftDetail', 'timeShiftDetailLoading'),
    get: load(timeApi.timeShiftGet, 'timeShift', 'timeShiftLoading'),
    add: act(timeApi.timeShiftAdd),
    update: act(timeApi.timeShiftUpdate),
    chang: act(timeApi.timeShiftChang),
    changeBack: act(timeApi.timeShiftChangeBack),
    delete: act(timeApi.timeShiftDelete, 'timeShiftDeleteLoading'),
    histGet: load(timeApi.timeShiftHistGet, 'timeShiftHistList', 'timeShiftHistListLoading'),
  },
});
