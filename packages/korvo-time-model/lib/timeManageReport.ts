import { act, defineModel } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';

const state = {
  loadingTimeManageReportPeriodListGet: false,
  loadingTimeManageReportTimeTypeSumByOrgAndAskGet: false,
  loadingTimeManageReportAskSumByOrgGet: false,
  loadingTimeManageReportViolationCountByOrgGet: false,
};

export const timeManageReport = defineModel('timeManageReport', '时间管理报告', {
  state,
  clear: false,
  effects: {
    periodListGet: act(timeApi.timeManageReportPeriodListGet, 'loadingTimeManageReportPeriodListGet'),
    timeTypeSumByOrgAndAskGet: act(
      timeApi.timeManageReportTimeTypeSumByOrgAndAskGet,
      'loadingTimeManageReportTimeTypeSumByOrgAndAskGet',
    ),
    askSumByOrgGet: act(timeApi.timeManageReportAskSumByOrgGet, 'loadingTimeManageReportAskSumByOrgGet'),
    violationCountByOrgGet: act(
      timeApi.timeManageReportViolationCountByOrgGet,
      'loadingTimeManageReportViolationCountByOrgGet',
    ),
  },
});
