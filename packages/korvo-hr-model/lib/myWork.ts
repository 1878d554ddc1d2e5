import { act, defineModel, load } from '@vorund/korvo-util';
import { hrApi } from '@vorund/korvo-ws-api';
import type { WorkEvent } from './records/workEvent';

const state = {
  myWorkEventFromMe: null as WorkEvent | null,
  loadingMyWorkEventFromMe: false,
  myWorkEventListFromMe: [] as WorkEvent[],
  loadingMyWorkEventListFromMe: false,
};

export const myWork = defineModel('myWork', '我的工作', {
  state,
  effects: {
    eventFromMe: load(hrApi.myWorkEventFromMe, 'myWorkEventFromMe', 'loadingMyWorkEventFromMe'),
    eventListFromMe: load(
      hrApi.myWorkEventListFromMe,
      'myWorkEventListFromMe',
      'loadingMyWorkEventListFromMe',
    ),
    eventDraftSave: act(hrApi.myWorkEventDraftSave),
    eventSubmit: act(hrApi.myWorkEventSubmit),
  },
});
