import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';

const state = {
  timePeriodTypeList: [] as Json[],
  timePeriodTypeListLoading: false,
  timePeriodTypeDeleteLoading: false,
};

export const timePeriodType = defineModel('timePeriodType', '考勤期', {
  state,
  clear: false,
  effects: {
    listGet: load(timeApi.timeSetupTimePeriodTypeListGet, 'timePeriodTypeList', 'timePeriodTypeListLoading'),
    add: act(timeApi.timeSetupTimePeriodTypeAdd),
    update: act(timeApi.timeSetupTimePeriodTypeUpdate),
    delete: act(timeApi.timeSetupTimePeriodTypeDelete, 'timePeriodTypeDeleteLoading'),
  },
});
