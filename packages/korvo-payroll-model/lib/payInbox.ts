import { act, defineModel } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';

export const payInbox = defineModel('payInbox', '薪酬收件箱', {
  state: {},
  flags: 'model',
  lateFlags: true,
  effects: {
    yearListGet: act(payrollApi.payInboxYearListGet),
    toReceiveListGet: act(payrollApi.payInboxToReceiveListGet, { flag: 'loadingPayIndexToReceiveListGet' }),
    receiveedListGet: act(payrollApi.payInboxReceiveedListGet),
    accept: act(payrollApi.payInboxAccept),
    refuse: act(payrollApi.payInboxRefuse),
  },
});
