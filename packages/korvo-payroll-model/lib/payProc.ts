import { act, defineModel } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';

export const payProc = defineModel('payProc', '处理列表', {
  state: {},
  effects: {
    listGet: act(payrollApi.payProcListGet, 'loadingPayProcListGet'),
    add: act(payrollApi.payProcAdd, 'loadingPayProcAdd'),
    update: act(payrollApi.payProcUpdate, 'loadingPayProcUpdate'),
    delect: act(payrollApi.payProcDelect, 'loadingPayProcDelect'),
    change: act(payrollApi.payProcChange, 'loadingPayProcChange'),
    changeBack: act(payrollApi.payProcChangeBack, 'loadingPayProcChangeBack'),
    historyGet: act(payrollApi.payProcHistoryGet, 'loadingPayProcHistoryGet'),
  },
});
