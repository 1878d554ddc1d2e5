import { act, defineModel } from '@vorund/korvo-util';
import { payrollApi } from '@vorund/korvo-ws-api';

export const paySection = defineModel('paySection', undefined, {
  state: {},
  effects: {
    delete: act(payrollApi.paySectionDelete, 'loadingPaySectionDelete'),
  },
});
