import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';

const state = {
  enoAdvicePage: {} as Json,
  loadingPaySheetPeriodEnoAdvicePageGet: false,
  loadingPaySheetPeriodAdvicesSend: false,
  loadingPaySheetPeriodEnoPayDataListGet: false,
};

export const paySheetPeriod = defineModel('paySheetPeriod', undefined, {
  state,
  effects: {
    get: act(payrollApi.paySheetPeriodGet, 'loadingPaySheetPeriodGet'),
    listGet: act(payrollApi.paySheetPeriodListGet, 'loadingPaySheetPeriodListGet'),
    add: act(payrollApi.paySheetPeriodAdd, 'loadingPaySheetPeriodAdd'),
    delete: act(payrollApi.paySheetPeriodDelete, 'loadingPaySheetPeriodDelete'),
    statusOpenSet: act(payrollApi.paySheetPeriodStatusOpenSet, 'loadingPaySheetPeriodStatusOpenSet'),
    statusCloseSet: act(payrollApi.paySheetPeriodStatusCloseSet, 'loadingPaySheetPeriodStatusCloseSet'),
    statusCloseCheckedSet: act(
      payrollApi.paySheetPeriodStatusCloseCheckedSet,
      'loadingPaySheetPeriodStatusCloseCheckedSet',
    ),
    statusCloseApprovedSet: act(
      payrollApi.paySheetPeriodStatusCloseApprovedSet,
      'loadingPaySheetPeriodStatusCloseApprovedSet',
    ),
    statusClosePaidSet: act(
      payrollApi.paySheetPeriodStatusClosePaidSet,
      'loadingPaySheetPeriodStatusClosePaidSet',
    ),
    statusCloseUnPaidSet: act(
      payrollApi.paySheetPeriodStatusCloseUnPaidSet,
      'loadingPaySheetPeriodStatusCloseUnPaidSet',
      { also: 'updateFlow' },
    ),
    bankPayRowsGet: act(payrollApi.paySheetPeriodBankPayRowsGet, 'loadingPaySheetPeriodBankPayRowsGet'),
    enoPayDataListGet: act(
      payrollApi.paySheetPeriodEnoPayDataListGet,
      'loadingPaySheetPeriodEnoPayDataListGet',
    ),
    advicesOutGet: act(payrollApi.paySheetPeriodAdvicesOutGet, 'loadingPaySheetPeriodAdvicesOutGet'),
    enoAdvicePageGet: load(
      payrollApi.paySheetPeriodEnoAdvicePageGet,
      'enoAdvicePage',
      'loadingPaySheetPeriodEnoAdvicePageGet',
    ),
    advicesSend: act(payrollApi.paySheetPeriodAdvicesSend, 'loadingPaySheetPeriodAdvicesSend'),
    nowBeforeListGet: act(
      payrollApi.paySheetPeriodNowBeforeListGet,
      'loadingPaySheetPeriodNowBeforeListGet',
      { also: 'effectDate' },
    ),
    goNextMonth: act(payrollApi.paySheetPeriodGoNextMonth, 'loadingPaySheetPeriodGoNextMonth'),
    backToPrevMonth: act(payrollApi.paySheetPeriodBackToPrevMonth, 'loadingPaySheetPeriodBackToPrevMonth'),
    setupByExcel: act(payrollApi.paySheetPeriodSetupByExcel, 'loadingPaySheetPeriodSetupByExcel'),
    setupByExcelFinishedSet: act(
      payrollApi.paySheetPeriodSetupByExcelFinishedSet,
      'loadingPaySheetPeriodSetupByExcelFinishedSet',
    ),
    payFlowListGet: act(payrollApi.paySheetPeriodPayFlowListGet, 'loadingPaySheetPeriodPayFlowListGet'),
    enoStatusPaidSet: act(payrollApi.paySheetPeriodEnoStatusPaidSet, 'loadingPaySheetPeriodEnoStatusPaidSet'),
    enoStatusUnPaidSet: act(
      payrollApi.paySheetPeriodEnoStatusUnPaidSet,
      'loadingPaySheetPeriodEnoStatusUnPaidSet',
    ),
  },
});
