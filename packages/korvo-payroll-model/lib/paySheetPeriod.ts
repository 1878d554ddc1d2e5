import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';

export const paySheetPeriod = defineModel('paySheetPeriod', undefined, {
  state: {
    enoAdvicePage: {} as Json,
    loadingPaySheetPeriodEnoAdvicePageGet: false,
    loadingPaySheetPeriodAdvicesSend: false,
    loadingPaySheetPeriodEnoPayDataListGet: false,
  },
  flags: 'model',
  lateFlags: true,
  effects: {
    get: act(payrollApi.paySheetPeriodGet),
    listGet: act(payrollApi.paySheetPeriodListGet),
    add: act(payrollApi.paySheetPeriodAdd),
    delete: act(payrollApi.paySheetPeriodDelete),
    statusOpenSet: act(payrollApi.paySheetPeriodStatusOpenSet),
    statusCloseSet: act(payrollApi.paySheetPeriodStatusCloseSet),
    statusCloseCheckedSet: act(payrollApi.paySheetPeriodStatusCloseCheckedSet),
    statusCloseApprovedSet: act(payrollApi.paySheetPeriodStatusCloseApprovedSet),
    statusClosePaidSet: act(payrollApi.paySheetPeriodStatusClosePaidSet),
    statusCloseUnPaidSet: act(payrollApi.paySheetPeriodStatusCloseUnPaidSet, { also: 'updateFlow' }),
    bankPayRowsGet: act(payrollApi.paySheetPeriodBankPayRowsGet),
    enoPayDataListGet: act(payrollApi.paySheetPeriodEnoPayDataListGet),
    advicesOutGet: act(payrollApi.paySheetPeriodAdvicesOutGet),
    enoAdvicePageGet: load(payrollApi.paySheetPeriodEnoAdvicePageGet, 'enoAdvicePage'),
    advicesSend: act(payrollApi.paySheetPeriodAdvicesSend),
    nowBeforeListGet: act(payrollApi.paySheetPeriodNowBeforeListGet, { also: 'effectDate' }),
    goNextMonth: act(payrollApi.paySheetPeriodGoNextMonth),
    backToPrevMonth: act(payrollApi.paySheetPeriodBackToPrevMonth),
    setupByExcel: act(payrollApi.paySheetPeriodSetupByExcel),
    setupByExcelFinishedSet: act(payrollApi.paySheetPeriodSetupByExcelFinishedSet),
    payFlowListGet: act(payrollApi.paySheetPeriodPayFlowListGet),
    enoStatusPaidSet: act(payrollApi.paySheetPeriodEnoStatusPaidSet),
    enoStatusUnPaidSet: act(payrollApi.paySheetPeriodEnoStatusUnPaidSet),
  },
});
