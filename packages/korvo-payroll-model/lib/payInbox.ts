import { act, defineModel } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';

export const payInbox = defineModel('payInbox', '薪酬收件箱', {
  state: {},
  effects: {
    yearListGet: act(payrollApi.payInboxYearListGet, 'loadingPayInboxYearListGet'),
    toReceiveListGet: act(payrollApi.payInboxToReceiveListGet, 'loadingPayIndexToReceiveListGet'),
    receiveedListGet: act(payrollApi.payInboxReceiveedListGet, 'loadingPayInboxReceiveedListGet'),
    accept: act(payrollApi.payInboxAccept, 'loadingPayInboxAccept'),
    refuse: act(payrollApi.payInboxRefuse, 'loadingPayInboxRefuse'),
  },
});
