import { act, defineModel } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';

export const payAdvanceBatch = defineModel('payAdvanceBatch', '特定收入提前发放', {
  state: {},
  effects: {
    listGet: act(payrollApi.payAdvanceBatchListGet, 'loadingPayAdvanceBatchListGet'),
    detailGet: act(payrollApi.payAdvanceBatchDetailGet, 'loadingPayAdvanceBatchDetailGet'),
    statusOpenSet: act(payrollApi.payAdvanceBatchStatusOpenSet, 'loadingPayAdvanceBatchStatusOpenSet'),
    statusCloseSet: act(payrollApi.payAdvanceBatchStatusCloseSet, 'loadingPayAdvanceBatchStatusCloseSet'),
    statusPaidSet: act(payrollApi.payAdvanceBatchStatusPaidSet, 'loadingPayAdvanceBatchStatusPaidSet'),
    statusUnPaidSet: act(payrollApi.payAdvanceBatchStatusUnPaidSet, 'loadingPayAdvanceBatchStatusUnPaidSet', {
      also: 'updateFlow',
    }),
    enoStatusPaidSet: act(
      payrollApi.payAdvanceBatchEnoStatusPaidSet,
      'loadingPayAdvanceBatchEnoStatusPaidSet',
    ),
    enoStatusUnPaidSet: act(
      payrollApi.payAdvanceBatchEnoStatusUnPaidSet,
      'loadingPayAdvanceBatchEnoStatusUnPaidSet',
    ),
    enoPaySet: act(payrollApi.payAdvanceBatchEnoPaySet, 'loadingPayAdvanceBatchEnoPaySet'),
    calcErnByNetPay: act(payrollApi.payAdvanceBatchCalcErnByNetPay, 'loadingPayAdvanceBatchCalcErnByNetPay', {
      also: 'netPay',
    }),
    taxDeductChange: act(payrollApi.payAdvanceBatchTaxDeductChange, 'loadingPayAdvanceBatchTaxDeductChange'),
    save: act(payrollApi.payAdvanceBatchSave, 'loadingPayAdvanceBatchSave'),
    delete: act(payrollApi.payAdvanceBatchDelete, 'loadingPayAdvanceBatchDelete'),
    reset: act(payrollApi.payAdvanceBatchReset, 'loadingPayAdvanceBatchReset'),
    paymentListGet: act(payrollApi.payAdvanceBatchPaymentListGet, 'loadingPayAdvanceBatchPaymentListGet'),
    bankPayRowsGet: act(payrollApi.payAdvanceBatchBankPayRowsGet, 'loadingPayAdvanceBatchBankPayRowsGet'),
    enoAdvicePageGet: act(
      payrollApi.payAdvanceBatchEnoAdvicePageGet,
      'loadingPayAdvanceBatchEnoAdvicePageGet',
    ),
    advicesSend: act(payrollApi.payAdvanceBatchAdvicesSend, 'loadingPayAdvanceBatchAdvicesSend'),
    advicesOutGet: act(payrollApi.payAdvanceBatchAdvicesOutGet, 'loadingPayAdvanceBatchAdvicesOutGet'),
    calulate: act(payrollApi.payAdvanceBatchCalulate, 'loadingPayAdvanceBatchCalulate'),
  },
});
