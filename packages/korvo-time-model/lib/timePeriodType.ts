import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';

export const timePeriodType = defineModel('timePeriodType', '考勤期', {
  state: {
    timePeriodTypeList: [] as Json[],
  },
  clear: false,
  effects: {
    listGet: load(timeApi.timeSetupTimePeriodTypeListGet, 'timePeriodTypeList', {
      flag: 'timePeriodTypeListLoading',
    }),
    add: act(timeApi.timeSetupTimePeriodTypeAdd),
    update: act(timeApi.timeSetupTimePeriodTypeUpdate),
    delete: act(timeApi.timeSetupTimePeriodTypeDelete, { flag: 'timePeriodTypeDeleteLoading' }),
  },
});
