import { defineModel, type Json, load } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';

const state = {
  loadingPayrollReportQEnoMonthesPayGet: false,
  enoMonthesPayList: [] as Json[],
  loadingPayrollReportQOrgMonthesPayGet: false,
  orgMonthesPayList: [] as Json[],
  loadingPayrollReportQEnoPaySumGet: false,
  enoPaySumList: [] as Json[],
  loadingPayrollReportQEnoGroupSumGet: false,
  enoGroupSumList: [] as Json[],
  loadingPayrollReportQGrossEarnMonthGroupSumGet: false,
  grossEarnMonthGroupSumList: {} as Json,
  loadingPayrollReportQPayValueMonthSumGet: false,
  payValueMonthSumInfo: {} as Json,
  loadingPayrollReportQPayValueEnoMonthSumGet: false,
  payValueEnoMonthSumInfo: {} as Json,
};

export const payrollReportQ = defineModel('payrollReportQ', '跨月报表', {
  state,
  effects: {
    enoMonthesPayGet: load(
      payrollApi.payrollReportQEnoMonthesPayGet,
      'enoMonthesPayList',
      'loadingPayrollReportQEnoMonthesPayGet',
    ),
    orgMonthesPayGet: load(
      payrollApi.payrollReportQOrgMonthesPayGet,
      'orgMonthesPayList',
      'loadingPayrollReportQOrgMonthesPayGet',
    ),
    enoPaySumGet: load(
      payrollApi.payrollReportQEnoPaySumGet,
      'enoPaySumList',
      'loadingPayrollReportQEnoPaySumGet',
    ),
    enoGroupSumGet: load(
      payrollApi.payrollReportQEnoGroupSumGet,
      'enoGroupSumList',
      'loadingPayrollReportQEnoGroupSumGet',
    ),
    grossEarnMonthGroupSumGet: load(
      payrollApi.payrollReportQGrossEarnMonthGroupSumGet,
      'grossEarnMonthGroupSumList',
      'loadingPayrollReportQGrossEarnMonthGroupSumGet',
    ),
    payValueMonthSumGet: load(
      payrollApi.payrollReportQPayValueMonthSumGet,
      'payValueMonthSumInfo',
      'loadingPayrollReportQPayValueMonthSumGet',
    ),
    payValueEnoMonthSumGet: load(
      payrollApi.payrollReportQPayValueEnoMonthSumGet,
      'payValueEnoMonthSumInfo',
      'loadingPayrollReportQPayValueEnoMonthSumGet',
    ),
  },
});
