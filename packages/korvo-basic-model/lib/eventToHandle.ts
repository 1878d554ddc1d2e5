import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { basicApi } from '@vorund/korvo-ws-api';
import { acceptEvent } from './acceptEvent';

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
    accept: acceptEvent,
    refuse: act(basicApi.eventToHandleRefuse),
    ignore: act(basicApi.eventToHandleIgnore),
    companyAccessAskAnswer: act(basicApi.eventToHandleCompanyAccessAskAnswer),
  },
});
