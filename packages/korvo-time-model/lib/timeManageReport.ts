import { act, defineModel } from '@vorund/korvo-util';
import { timeApi } from '@vorund/korvo-ws-api';

export const timeManageReport = defineModel('timeManageReport', '时间管理报告', {
  state: {},
  flags: 'model',
  clear: false,
  effects: {
    periodListGet: act(timeApi.timeManageReportPeriodListGet),
    timeTypeSumByOrgAndAskGet: act(timeApi.timeManageReportTimeTypeSumByOrgAndAskGet),
    askSumByOrgGet: act(timeApi.timeManageReportAskSumByOrgGet),
    violationCountByOrgGet: act(timeApi.timeManageReportViolationCountByOrgGet),
  },
});
