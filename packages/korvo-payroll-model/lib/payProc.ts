import { act, defineModel } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';

export const payProc = defineModel('payProc', '处理列表', {
  state: {},
  flags: 'model',
  lateFlags: true,
  effects: {
    listGet: act(payrollApi.payProcListGet),
    add: act(payrollApi.payProcAdd),
    update: act(payrollApi.payProcUpdate),
    delect: act(payrollApi.payProcDelect),
    change: act(payrollApi.payProcChange),
    changeBack: act(payrollApi.payProcChangeBack),
    historyGet: act(payrollApi.payProcHistoryGet),
  },
});
