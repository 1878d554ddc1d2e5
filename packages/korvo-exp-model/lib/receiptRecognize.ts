import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { basicApi, expApi } from '@vorund/korvo-ws-api';
import { assisted } from './assisted';
import type { Recognition } from './records/receipt';

const state = {
  loadingUserList: false,
  ocrResult: null,
  receiptRecognitionResult: null as Recognition | null,
  receiptRecognitionResults: [] as Recognition[],
  queueLength: null as Json,
  roleList: null as Json,
  userList: null as Json,
  base64Data: null,
  seatQueryResult: null as Json,
  loadingQuery: false,
  seatSumResult: null as Json,
  seatMonitorResult: null as Json,
  loadingMonitor: false,
  mySession: null as Json,
  applying: false,
  loadingChartSeatSum: false,
  chartSeatSumData: null as Json,
};

export const receiptRecognize = defineModel('receiptRecognize', '发票识别', {
  state,
  effects: {
    apply: assisted(load(expApi.receiptRecognizeApply, 'receiptRecognitionResults', 'applying')),
    advanceApply: assisted(act(expApi.receiptRecognizeAdvanceApply)),
    dataGet: assisted(load(expApi.receiptRecognizeDataGet, 'receiptRecognitionResults')),
    queueLengthGet: load(expApi.receiptRecognizeQueueLengthGet, 'queueLength'),
    oneRequestGet: load(expApi.receiptRecognizeOneRequestGet, 'receiptRecognitionResult'),
    saveEntry: act(expApi.receiptRecognizeSaveEntry),
    roleListGet: load(basicApi.roleListGet, 'roleList'),
    userListGet: load(expApi.receiptRecognizeUserListGet, 'userList', 'loadingUserList'),
    userAdd: act(expApi.receiptRecognizeUserAdd),
    userUpdate: act(expApi.receiptRecognizeUserUpdate),
    userDelete: act(expApi.receiptRecognizeUserDelete),
    seatQuery: load(expApi.receiptRecognizeSeatQuery, 'seatQueryResult', 'loadingQuery'),
    seatSum: load(expApi.receiptRecognizeSeatSum, 'seatSumResult'),
    chartSeatSum: load(expApi.receiptRecognizeChartSeatSum, 'chartSeatSumData', 'loadingChartSeatSum'),
    seatMonitor: load(expApi.receiptRecognizeSeatMonitor, 'seatMonitorResult', 'loadingMonitor'),
    detailGet: load(expApi.receiptRecognizeDetailGet, 'receiptRecognitionResult'),
    mySessionGet: load(basicApi.sysMySessionGet, 'mySession'),
  },
});
