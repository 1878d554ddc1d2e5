import { act, defineModel, load } from '@vorund/korvo-util';
import { hrApi } from '@vorund/korvo-ws-api';
import type { WorkEvent } from './records/workEvent';

export const myWork = defineModel('myWork', '我的工作', {
  state: {
    myWorkEventFromMe: null as WorkEvent | null,
    myWorkEventListFromMe: [] as WorkEvent[],
  },
  effects: {
    eventFromMe: load(hrApi.myWorkEventFromMe, 'myWorkEventFromMe'),
    eventListFromMe: load(hrApi.myWorkEventListFromMe, 'myWorkEventListFromMe'),
    eventDraftSave: act(hrApi.myWorkEventDraftSave),
    eventSubmit: act(hrApi.myWorkEventSubmit),
  },
});
