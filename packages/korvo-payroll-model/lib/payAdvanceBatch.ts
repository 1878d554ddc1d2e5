import { act, defineModel } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';

export const payAdvanceBatch = defineModel('payAdvanceBatch', '特定收入提前发放', {
  state: {},
  flags: 'model',
  lateFlags: true,
  effects: {
    listGet: act(payrollApi.payAdvanceBatchListGet),
    detailGet: act(payrollApi.payAdvanceBatchDetailGet),
    statusOpenSet: act(payrollApi.payAdvanceBatchStatusOpenSet),
    statusCloseSet: act(payrollApi.payAdvanceBatchStatusCloseSet),
    statusPaidSet: act(payrollApi.payAdvanceBatchStatusPaidSet),
    statusUnPaidSet: act(payrollApi.payAdvanceBatchStatusUnPaidSet, { also: 'updateFlow' }),
    enoStatusPaidSet: act(payrollApi.payAdvanceBatchEnoStatusPaidSet),
    enoStatusUnPaidSet: act(payrollApi.payAdvanceBatchEnoStatusUnPaidSet),
    enoPaySet: act(payrollApi.payAdvanceBatchEnoPaySet),
    calcErnByNetPay: act(payrollApi.payAdvanceBatchCalcErnByNetPay, { also: 'netPay' }),
    taxDeductChange: act(payrollApi.payAdvanceBatchTaxDeductChange),
    save: act(payrollApi.payAdvanceBatchSave),
    delete: act(payrollApi.payAdvanceBatchDelete),
    reset: act(payrollApi.payAdvanceBatchReset),
    paymentListGet: act(payrollApi.payAdvanceBatchPaymentListGet),
    bankPayRowsGet: act(payrollApi.payAdvanceBatchBankPayRowsGet),
    enoAdvicePageGet: act(payrollApi.payAdvanceBatchEnoAdvicePageGet),
    advicesSend: act(payrollApi.payAdvanceBatchAdvicesSend),
    advicesOutGet: act(payrollApi.payAdvanceBatchAdvicesOutGet),
    calulate: act(payrollApi.payAdvanceBatchCalulate),
  },
});
