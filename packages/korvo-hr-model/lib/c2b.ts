import { acceptEvent } from '@vorund/korvo-basic-model/lib/acceptEvent';
import { absent, act, defineModel, type Json, load } from '@vorund/korvo-util';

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
    queueEventAccept: acceptEvent,
    queueEventRefuse: act(absent('c2bQueueEventRefuse', 'eventId')),
  },
});
