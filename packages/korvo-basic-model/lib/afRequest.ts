import { act, defineModel, load } from '@vorund/korvo-util';
import { basicApi } from '@vorund/korvo-ws-api';
import type { AfRequest, Approver } from './records/afRequest';

const state = {
  loadingMyList: false,
  myList: [] as AfRequest[],
  loadingSuspendedList: false,
  suspendedList: [] as AfRequest[],
  loadingMySuspendedList: false,
  mySuspendedList: [] as AfRequest[],
  loadingMySuspendedMsgIdList: false,
  /** The approval notices in the chat that still wait for the user. */
  mySuspendedMsgIdList: [] as string[],
  loadingMyProcessedList: false,
  myProcessedList: [] as AfRequest[],
  loadingMyAsViewerList: false,
  myAsViewerList: [] as AfRequest[],
  loadingApproverList: false,
  approverList: [] as Approver[],
};

export const afRequest = defineModel('afRequest', '审批请求', {
  state,
  effects: {
    myList: load(basicApi.afRequestMyList, 'myList', 'loadingMyList'),
    suspendedList: load(basicApi.afRequestSuspendedList, 'suspendedList', 'loadingSuspendedList'),
    mySuspendedList: load(basicApi.afRequestMySuspendedList, 'mySuspendedList', 'loadingMySuspendedList'),
    mySuspendedMsgIdListGet: load(
      basicApi.afRequestMySuspendedMsgIdListGet,
      'mySuspendedMsgIdList',
      'loadingMySuspendedMsgIdList',
    ),
    myProcessedListGet: load(
      basicApi.afRequestMyProcessedListGet,
      'myProcessedList',
      'loadingMyProcessedList',
    ),
    myAsViewerList: load(basicApi.afRequestMyAsViewerList, 'myAsViewerList', 'loadingMyAsViewerList'),
    sendCreateMsg: act(basicApi.afRequestSendCreateMsg),
    sendApproveMsg: act(basicApi.afRequestSendApproveMsg),
    sendDenyMsg: act(basicApi.afRequestSendDenyMsg),
    sendPushBackMsg: act(basicApi.afRequestSendPushBackMsg),
    approverListGet: load(basicApi.afRequestApproverListGet, 'approverList', 'loadingApproverList'),
  },
});
