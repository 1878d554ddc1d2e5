import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';
import { onPayload } from './onPayload';
import { payChangeTableBuilder, type ReportColumn } from './payChangeTableBuilder';

export const payrollReportM = defineModel('payrollReportM', '报表', {
  state: {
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
  },
  flags: 'model',
  lateFlags: true,
  reducers: onPayload<Json>(payChangeTableBuilder),
  effects: {
    groupFieldListGet: load(payrollApi.payrollReportMGroupFieldListGet, 'groupFieldList'),
    elementListGet: load(payrollApi.payrollReportMElementListGet, 'elementList'),
    elementListGetByPeriodId: load(payrollApi.payrollReportMElementListGetByPeriodId, 'elementList', {
      flag: 'loadingPayrollReportMElementListGet',
    }),
    payChangesGet: act(payrollApi.payrollReportMPayChangesGet, {
      store: (data) => ({ type: 'payChangesGetUpdate', payload: { data } }),
    }),
    payChangeSumGet: act(payrollApi.payrollReportMPayChangeSumGet, {
      store: (data, { sumField }) => ({ type: 'payChangeSumGetUpdate', payload: { sumField, data } }),
    }),
    orgSumGet: load(payrollApi.payrollReportMOrgSumGet, 'orgSumList'),
    enoGroupSumGet: load(payrollApi.payrollReportMEnoGroupSumGet, 'enoGroupSumGetList'),
    elementVarSumGet: load(payrollApi.payrollReportMElementVarSumGet, 'elementVarSumList'),
  },
});
