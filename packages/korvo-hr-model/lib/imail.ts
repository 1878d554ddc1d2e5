import { act, defineModel, load } from '@vorund/korvo-util';
import { hrApi } from '@vorund/korvo-ws-api';

export interface Imail {
  subject?: string;
  content?: string;
  sendTime?: string;
  fromName?: string;
}

export const imail = defineModel('imail', '即时信', {
  state: { imailDetail: null as Imail | null },
  effects: {
    send: act(hrApi.imailSend),
    get: load(hrApi.imailGet, 'imailDetail'),
  },
});
