import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';
import { payChangeTableBuilder, type ReportColumn } from './payChangeTableBuilder';

const state = {
  loadingPayrollReportMPayChangesGet: false,
  payrollReportMColumn: [] as ReportColumn[],
  columnsWidth: 0,
  payrollReportMDataSource: [] as Json[],
  payrollReportMPersonCount: 0,
  groupFieldList: [] as Json[],
  elementList: [] as Json[],
  loadingPayrollReportMElementListGet: false,
  orgSumList: [] as Json[],
  enoGroupSumGetList: [] as Json[],
  elementVarSumList: [] as Json[],
  loadingPayrollReportMElementVarSumGet: false,
};

export type PayrollReportM = typeof state;

export const payrollReportM = defineModel('payrollReportM', '报表', {
  state,
  reducers: payChangeTableBuilder,
  effects: {
    groupFieldListGet: load(
      payrollApi.payrollReportMGroupFieldListGet,
      'groupFieldList',
      'loadingPayrollReportMGroupFieldListGet',
    ),
    elementListGet: load(
      payrollApi.payrollReportMElementListGet,
      'elementList',
      'loadingPayrollReportMElementListGet',
    ),
    elementListGetByPeriodId: load(
      payrollApi.payrollReportMElementListGetByPeriodId,
      'elementList',
      'loadingPayrollReportMElementListGet',
    ),
    payChangesGet: act(payrollApi.payrollReportMPayChangesGet, 'loadingPayrollReportMPayChangesGet', {
      store: (data) => ({ type: 'payChangesGetUpdate', payload: { data } }),
    }),
    payChangeSumGet: act(payrollApi.payrollReportMPayChangeSumGet, 'loadingPayrollReportMPayChangeSumGet', {
      store: (data, { sumField }) => ({ type: 'payChangeSumGetUpdate', payload: { sumField, data } }),
    }),
    orgSumGet: load(payrollApi.payrollReportMOrgSumGet, 'orgSumList', 'loadingPayrollReportMOrgSumGet'),
    enoGroupSumGet: load(
      payrollApi.payrollReportMEnoGroupSumGet,
      'enoGroupSumGetList',
      'loadingPayrollReportMEnoGroupSumGet',
    ),
    elementVarSumGet: load(
      payrollApi.payrollReportMElementVarSumGet,
      'elementVarSumList',
      'loadingPayrollReportMElementVarSumGet',
    ),
  },
});
