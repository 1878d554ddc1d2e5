import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';
import type { TimeType } from './records/timeType';

export const timeSetup = defineModel('timeSetup', '时间设置', {
  state: {
    /** Unset until its effect first runs. */
    loadingTimeSetupTimePeriodTypeAdd: undefined as boolean | undefined,
    timeSetupRuleList: [] as Json[],
    timeSetupRuleInstanceList: [] as Json[],
    timeSetupTimeTypeList: [] as TimeType[],
    timeSetupTimePeriodTypeList: [] as Json[],
    timeSetupTimePeriodTypeDetail: [] as Json,
  },
  flags: 'model',
  clear: false,
  effects: {
    ruleListGet: load(timeApi.timeSetupRuleListGet, 'timeSetupRuleList'),
    ruleGet: act(timeApi.timeSetupRuleGet),
    ruleInstanceList: load(timeApi.timeSetupRuleInstanceList, 'timeSetupRuleInstanceList'),
    timeTypeListGet: load(timeApi.timeSetupTimeTypeListGet, 'timeSetupTimeTypeList'),
    timeTypeAdd: act(timeApi.timeSetupTimeTypeAdd),
    timeTypeUpdate: act(timeApi.timeSetupTimeTypeUpdate),
    timeTypeDelete: act(timeApi.timeSetupTimeTypeDelete),
    timePeriodTypeListGet: load(timeApi.timeSetupTimePeriodTypeListGet, 'timeSetupTimePeriodTypeList', {
      flag: 'loadingTimeSetupTimePeriodType',
    }),
    timePeriodTypeListGetDetail: load(
      timeApi.timeSetupTimePeriodTypeGetDetail,
      'timeSetupTimePeriodTypeDetail',
      { flag: 'loadingTimeSetupTimePeriodTypeDetail' },
    ),
    timePeriodTypeAdd: act(timeApi.timeSetupTimePeriodTypeAdd),
    timePeriodTypeUpdate: act(timeApi.timeSetupTimePeriodTypeUpdate),
    timePeriodTypeDelete: act(timeApi.timeSetupTimePeriodTypeDelete),
  },
});
