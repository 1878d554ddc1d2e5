import { absent, act, defineModel, type Json, load, type Operation, own } from '@vorund/korvo-util';
import { basicApi, hrApi } from '@vorund/korvo-ws-api';

const ACCEPT: Record<string, Operation | undefined> = {
  JOIN: basicApi.sysCompanyUserApplicationAccept,
  PERSON: hrApi.personSelfEntryAccept,
  ZXFJKC: basicApi.taxZxfjkcSelfEntryAccept,
};

export const c2b = defineModel('c2b', '个人对企业业务', {
  state: {
    queueEventToProcessListFromC: [] as Json[],
    queueEventProcessedListFromC: [] as Json[],
  },
  effects: {
    queueEventToProcessListFromC: load(
      absent('c2bQueueEventToProcessListFromC'),
      'queueEventToProcessListFromC',
    ),
    queueEventProcessedListFromC: load(
      absent('c2bQueueEventProcessedListFromC', 'dateFrom dateTo'),
      'queueEventProcessedListFromC',
    ),
    queueEventAccept: own('sessionId eventType eventId', async ({ payload, call, settle }) => {
      const { sessionId, eventType, eventId } = payload;
      const accept = ACCEPT[eventType];
      if (accept) settle(await call(accept, { sessionId, eventId }));
    }),
    queueEventRefuse: act(absent('c2bQueueEventRefuse', 'eventId')),
  },
});
