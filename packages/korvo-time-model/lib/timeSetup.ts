import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';
import type { TimeType } from './records/timeType';

const state = {
  loadingTimeSetupRuleListGet: false,
  timeSetupRuleList: [] as Json[],
  loadingTimeSetupRuleGet: false,
  loadingTimeSetupRuleInstanceList: false,
  timeSetupRuleInstanceList: [] as Json[],
  loadingTimeSetupTimeTypeListGet: false,
  timeSetupTimeTypeList: [] as TimeType[],
  loadingTimeSetupTimeTypeAdd: false,
  loadingTimeSetupTimeTypeUpdate: false,
  loadingTimeSetupTimeTypeDelete: false,
  timeSetupTimePeriodTypeList: [] as Json[],
  loadingTimeSetupTimePeriodType: false,
  timeSetupTimePeriodTypeDetail: [] as Json,
  loadingTimeSetupTimePeriodTypeDetail: false,
  loadingTimeSetupTimePeriodTypeUpdate: false,
  loadingTimeSetupTimePeriodTypeDelete: false,
};

export const timeSetup = defineModel('timeSetup', '时间设置', {
  state: state as typeof state & { loadingTimeSetupTimePeriodTypeAdd?: boolean },
  clear: false,
  effects: {
    ruleListGet: load(timeApi.timeSetupRuleListGet, 'timeSetupRuleList', 'loadingTimeSetupRuleListGet'),
    ruleGet: act(timeApi.timeSetupRuleGet, 'loadingTimeSetupRuleGet'),
    ruleInstanceList: load(
      timeApi.timeSetupRuleInstanceList,
      'timeSetupRuleInstanceList',
      'loadingTimeSetupRuleInstanceList',
    ),
    timeTypeListGet: load(
      timeApi.timeSetupTimeTypeListGet,
      'timeSetupTimeTypeList',
      'loadingTimeSetupTimeTypeListGet',
    ),
    timeTypeAdd: act(timeApi.timeSetupTimeTypeAdd, 'loadingTimeSetupTimeTypeAdd'),
    timeTypeUpdate: act(timeApi.timeSetupTimeTypeUpdate, 'loadingTimeSetupTimeTypeUpdate'),
    timeTypeDelete: act(timeApi.timeSetupTimeTypeDelete, 'loadingTimeSetupTimeTypeDelete'),
    timePeriodTypeListGet: load(
      timeApi.timeSetupTimePeriodTypeListGet,
      'timeSetupTimePeriodTypeList',
      'loadingTimeSetupTimePeriodType',
    ),
    timePeriodTypeListGetDetail: load(
      timeApi.timeSetupTimePeriodTypeGetDetail,
      'timeSetupTimePeriodTypeDetail',
      'loadingTimeSetupTimePeriodTypeDetail',
    ),
    timePeriodTypeAdd: act(timeApi.timeSetupTimePeriodTypeAdd, 'loadingTimeSetupTimePeriodTypeAdd'),
    timePeriodTypeUpdate: act(timeApi.timeSetupTimePeriodTypeUpdate, 'loadingTimeSetupTimePeriodTypeUpdate'),
    timePeriodTypeDelete: act(timeApi.timeSetupTimePeriodTypeDelete, 'loadingTimeSetupTimePeriodTypeDelete'),
  },
});
