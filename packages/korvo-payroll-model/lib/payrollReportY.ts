import { defineModel, type Json, load } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';

export const payrollReportY = defineModel('payrollReportY', '跨月报表', {
  state: {
    enoPaySumList: [] as Json[],
    orgSumList: [] as Json[],
    enoGroupSumList: [] as Json[],
  },
  flags: 'model',
  effects: {
    enoPaySumGet: load(payrollApi.payrollReportYEnoPaySumGet, 'enoPaySumList'),
    orgSumGet: load(payrollApi.payrollReportYOrgSumGet, 'orgSumList'),
    enoGroupSumGet: load(payrollApi.payrollReportYEnoGroupSumGet, 'enoGroupSumList'),
  },
});
