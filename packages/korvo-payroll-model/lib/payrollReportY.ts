import { defineModel, type Json, load } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';

const state = {
  loadingPayrollReportYEnoPaySumGet: false,
  enoPaySumList: [] as Json[],
  loadingPayrollReportYOrgSumGet: false,
  orgSumList: [] as Json[],
  loadingPayrollReportYEnoGroupSumGet: false,
  enoGroupSumList: [] as Json[],
};

export const payrollReportY = defineModel('payrollReportY', '跨月报表', {
  state,
  effects: {
    enoPaySumGet: load(
      payrollApi.payrollReportYEnoPaySumGet,
      'enoPaySumList',
      'loadingPayrollReportYEnoPaySumGet',
    ),
    orgSumGet: load(payrollApi.payrollReportYOrgSumGet, 'orgSumList', 'loadingPayrollReportYOrgSumGet'),
    enoGroupSumGet: load(
      payrollApi.payrollReportYEnoGroupSumGet,
      'enoGroupSumList',
      'loadingPayrollReportYEnoGroupSumGet',
    ),
  },
});
