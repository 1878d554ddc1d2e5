import { defineModel, type Json, load } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';

export const payrollReportQ = defineModel('payrollReportQ', '跨月报表', {
  state: {
    enoMonthesPayList: [] as Json[],
    orgMonthesPayList: [] as Json[],
    enoPaySumList: [] as Json[],
    enoGroupSumList: [] as Json[],
    grossEarnMonthGroupSumList: {} as Json,
    payValueMonthSumInfo: {} as Json,
    payValueEnoMonthSumInfo: {} as Json,
  },
  flags: 'model',
  effects: {
    enoMonthesPayGet: load(payrollApi.payrollReportQEnoMonthesPayGet, 'enoMonthesPayList'),
    orgMonthesPayGet: load(payrollApi.payrollReportQOrgMonthesPayGet, 'orgMonthesPayList'),
    enoPaySumGet: load(payrollApi.payrollReportQEnoPaySumGet, 'enoPaySumList'),
    enoGroupSumGet: load(payrollApi.payrollReportQEnoGroupSumGet, 'enoGroupSumList'),
    grossEarnMonthGroupSumGet: load(
      payrollApi.payrollReportQGrossEarnMonthGroupSumGet,
      'grossEarnMonthGroupSumList',
    ),
    payValueMonthSumGet: load(payrollApi.payrollReportQPayValueMonthSumGet, 'payValueMonthSumInfo'),
    payValueEnoMonthSumGet: load(payrollApi.payrollReportQPayValueEnoMonthSumGet, 'payValueEnoMonthSumInfo'),
  },
});
