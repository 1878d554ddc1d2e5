import { act, defineModel, load } from '@vorund/korvo-util';
import { basicApi } from '@vorund/korvo-ws-api';
import type { AfRequest, Approver } from './records/afRequest';

export const afRequest = defineModel('afRequest', '审批请求', {
  state: {
    myList: [] as AfRequest[],
    suspendedList: [] as AfRequest[],
    mySuspendedList: [] as AfRequest[],
    /** The approval notices in the chat that still wait for the user. */
    mySuspendedMsgIdList: [] as string[],
    myProcessedList: [] as AfRequest[],
    myAsViewerList: [] as AfRequest[],
    approverList: [] as Approver[],
  },
  effects: {
    myList: load(basicApi.afRequestMyList, 'myList'),
    suspendedList: load(basicApi.afRequestSuspendedList, 'suspendedList'),
    mySuspendedList: load(basicApi.afRequestMySuspendedList, 'mySuspendedList'),
    mySuspendedMsgIdListGet: load(basicApi.afRequestMySuspendedMsgIdListGet, 'mySuspendedMsgIdList'),
    myProcessedListGet: load(basicApi.afRequestMyProcessedListGet, 'myProcessedList'),
    myAsViewerList: load(basicApi.afRequestMyAsViewerList, 'myAsViewerList'),
    sendCreateMsg: act(basicApi.afRequestSendCreateMsg),
    sendApproveMsg: act(basicApi.afRequestSendApproveMsg),
    sendDenyMsg: act(basicApi.afRequestSendDenyMsg),
    sendPushBackMsg: act(basicApi.afRequestSendPushBackMsg),
    approverListGet: load(basicApi.afRequestApproverListGet, 'approverList'),
  },
});
