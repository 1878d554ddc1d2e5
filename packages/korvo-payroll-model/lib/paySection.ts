import { act, defineModel } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';

export const paySection = defineModel('paySection', undefined, {
  state: {},
  flags: 'model',
  lateFlags: true,
  effects: {
    delete: act(payrollApi.paySectionDelete),
  },
});
