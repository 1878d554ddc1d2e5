import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { hrApi } from '@vorund/korvo-ws-api';
import type { FeedbackMission } from './records/feedback';

const state = {
  myList: [] as FeedbackMission[],
  loadingMyList: false,
  submitting: false,
  myMissionList: [] as Json[],
  loadingMyMissionList: false,
  missionDetail: null as Pick<FeedbackMission, 'lines'> | null,
  loadingMissionDetail: false,
  missionFeedback: null as Json,
  loadingMissionFeedback: false,
  missionAdding: false,
  missionClosing: false,
  missionOpening: false,
  missionReopening: false,
  missionPreparing: false,
  missionDeleting: false,
  missionUpdating: false,
};

export const pf360d = defineModel('pf360d', '360度考评', {
  state,
  effects: {
    myListGet: load(hrApi.pf360dMyListGet, 'myList', 'loadingMyList'),
    submit: act(hrApi.pf360dMySubmit, 'submitting'),
    myMissionListGet: load(hrApi.pf360dMissionListGet, 'myMissionList', 'loadingMyMissionList'),
    missionAdd: act(hrApi.pf360dMissionAdd, 'missionAdding'),
    missionClose: act(hrApi.pf360dMissionClose, 'missionClosing'),
    missionOpen: act(hrApi.pf360dMissionOpen, 'missionOpening'),
    missionReopen: act(hrApi.pf360dMissionReopen, 'missionReopening'),
    missionPrepare: act(hrApi.pf360dMissionPrepare, 'missionPreparing'),
    missionDelete: act(hrApi.pf360dMissionDelete, 'missionDeleting'),
    missionUpdate: act(hrApi.pf360dMissionUpdate, 'missionUpdating'),
    missionDetailGet: load(hrApi.pf360dMissionDetailGet, 'missionDetail', 'loadingMissionDetail'),
    missionFeedbackGet: load(hrApi.pf360dMissionFeedbackGet, 'missionFeedback', 'loadingMissionFeedback'),
    missionFeedbackDetailGet: act(hrApi.pf360dMissionFeedbackDetailGet),
  },
});
