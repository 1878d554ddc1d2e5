import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { hrApi } from '@vorund/korvo-ws-api';
import type { FeedbackMission } from './records/feedback';

export const pf360d = defineModel('pf360d', '360度考评', {
  state: {
    myList: [] as FeedbackMission[],
    myMissionList: [] as Json[],
    missionDetail: null as Pick<FeedbackMission, 'lines'> | null,
    missionFeedback: null as Json,
  },
  effects: {
    myListGet: load(hrApi.pf360dMyListGet, 'myList'),
    submit: act(hrApi.pf360dMySubmit, { flag: 'submitting' }),
    myMissionListGet: load(hrApi.pf360dMissionListGet, 'myMissionList'),
    missionAdd: act(hrApi.pf360dMissionAdd, { flag: 'missionAdding' }),
    missionClose: act(hrApi.pf360dMissionClose, { flag: 'missionClosing' }),
    missionOpen: act(hrApi.pf360dMissionOpen, { flag: 'missionOpening' }),
    missionReopen: act(hrApi.pf360dMissionReopen, { flag: 'missionReopening' }),
    missionPrepare: act(hrApi.pf360dMissionPrepare, { flag: 'missionPreparing' }),
    missionDelete: act(hrApi.pf360dMissionDelete, { flag: 'missionDeleting' }),
    missionUpdate: act(hrApi.pf360dMissionUpdate, { flag: 'missionUpdating' }),
    missionDetailGet: load(hrApi.pf360dMissionDetailGet, 'missionDetail'),
    missionFeedbackGet: load(hrApi.pf360dMissionFeedbackGet, 'missionFeedback'),
    missionFeedbackDetailGet: act(hrApi.pf360dMissionFeedbackDetailGet),
  },
});
