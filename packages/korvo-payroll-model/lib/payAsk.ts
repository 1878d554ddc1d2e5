import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';
import type { PayAsk } from './records/request';

export const payAsk = defineModel('payAsk', '付薪申请', {
  state: {
    payData: {} as Json,
    lodingPayAskPayDataGet: false,
    yearList: [] as Json[],
    payAskList: [] as Json[],
    loadingPayAskList: false,
    payAskDetail: {} as PayAsk,
    loadingPayAskDetailGet: false,
    loadingPayAskSubmit: false,
  },
  flags: 'model',
  lateFlags: true,
  effects: {
    payDataGet: load(payrollApi.payAskPayDataGet, 'payData', { flag: 'lodingPayAskPayDataGet' }),
    submit: act(payrollApi.payAskSubmit),
    deny: act(payrollApi.payAskDeny),
    approve: act(payrollApi.payAskApprove),
    approveAndForward: act(payrollApi.payAskApproveAndForward),
    cancel: act(payrollApi.payAskCancel),
    listGet: load(payrollApi.payAskListGet, 'payAskList', { flag: 'loadingPayAskList' }),
    yearListGet: load(payrollApi.payAskYearListGet, 'yearList'),
    detailGet: load(payrollApi.payAskDetailGet, 'payAskDetail'),
    myDetailGet: act(payrollApi.payAskMyDetailGet),
  },
});
