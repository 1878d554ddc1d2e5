import { act, defineModel, type Json, load, type Operation, own } from '@vorund/korvo-util';
import { basicApi, hrApi } from '@vorund/korvo-ws-api';

/** Each kind of event is accepted by the service that owns its data. */
const ACCEPT: Record<string, Operation> = {
  JOIN: basicApi.sysCompanyUserApplicationAccept,
  PERSON: hrApi.personSelfEntryAccept,
  ZXFJKC: basicApi.taxZxfjkcSelfEntryAccept,
};

export const eventToHandle = defineModel('eventToHandle', '个人至企业队列事件', {
  state: {
    toProcessList: [] as Json[],
    processedList: [] as Json[],
    eventDetail: null as Json,
  },
  effects: {
    toProcessList: load(basicApi.eventToHandleToProcessList, 'toProcessList'),
    processedList: load(basicApi.eventToHandleProcessedList, 'processedList'),
    get: load(basicApi.eventToHandleGet, 'eventDetail'),
    accept: own('sessionId eventType eventId', async ({ payload, call, settle }) => {
      const operation = ACCEPT[payload.eventType];
      if (operation) settle(await call(operation));
    }),
    refuse: act(basicApi.eventToHandleRefuse),
    ignore: act(basicApi.eventToHandleIgnore),
    companyAccessAskAnswer: act(basicApi.eventToHandleCompanyAccessAskAnswer),
  },
});
