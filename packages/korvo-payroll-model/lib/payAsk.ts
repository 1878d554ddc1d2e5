import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';
import type { PayAsk } from './records/request';

const state = {
  payData: {} as Json,
  lodingPayAskPayDataGet: false,
  yearList: [] as Json[],
  payAskList: [] as Json[],
  loadingPayAskList: false,
  payAskDetail: {} as PayAsk,
  loadingPayAskDetailGet: false,
  loadingPayAskSubmit: false,
};

export const payAsk = defineModel('payAsk', '付薪申请', {
  state,
  effects: {
    payDataGet: load(payrollApi.payAskPayDataGet, 'payData', 'lodingPayAskPayDataGet'),
    submit: act(payrollApi.payAskSubmit, 'loadingPayAskSubmit'),
    deny: act(payrollApi.payAskDeny, 'loadingPayAskDeny'),
    approve: act(payrollApi.payAskApprove, 'loadingPayAskApprove'),
    approveAndForward: act(payrollApi.payAskApproveAndForward, 'loadingPayAskApproveAndForward'),
    cancel: act(payrollApi.payAskCancel, 'loadingPayAskCancel'),
    listGet: load(payrollApi.payAskListGet, 'payAskList', 'loadingPayAskList'),
    yearListGet: load(payrollApi.payAskYearListGet, 'yearList', 'loadingPayAskYearListGet'),
    detailGet: load(payrollApi.payAskDetailGet, 'payAskDetail', 'loadingPayAskDetailGet'),
    myDetailGet: act(payrollApi.payAskMyDetailGet, 'loadingPayAskMyDetailGet'),
  },
});
