/*
 * Sends photographed receipts for recognition and keeps what the service read from them, along
 * with the users, roles, seats and session around that work. `apply` and `dataGet` write the same
 * list of results, so a later read replaces what the application returned. Roles and the session
 * come from the basic service, the rest from the expense service.
 */
import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { basicApi, expApi } from '@vorund/korvo-ws-api';
import { assisted } from './assisted';
import type { Recognition } from './records/receipt';

/**
 * `oneRequestGet` and `detailGet` share `receiptRecognitionResult`, apart from the plural list,
 * and the later answer wins. An entry may still have `status` 0 or 1 and no `receipt`, so readers
 * must allow for both. Most other values start as null and need a check before use. `apply` raises
 * `applying`, a flag name without the usual `loading` prefix.
 */
export const receiptRecognize = defineModel('receiptRecognize', '发票识别', {
  state: {
    ocrResult: null,
    receiptRecognitionResult: null as Recognition | null,
    receiptRecognitionResults: [] as Recognition[],
    queueLength: null as Json,
    roleList: null as Json,
    userList: null as Json,
    base64Data: null,
    seatQueryResult: null as Json,
    seatSumResult: null as Json,
    seatMonitorResult: null as Json,
    mySession: null as Json,
    chartSeatSumData: null as Json,
  },
  effects: {
    ...assisted({
      apply: load(expApi.receiptRecognizeApply, 'receiptRecognitionResults', { flag: 'applying' }),
      advanceApply: act(expApi.receiptRecognizeAdvanceApply),
      dataGet: load(expApi.receiptRecognizeDataGet, 'receiptRecognitionResults', { flag: false }),
    }),
    queueLengthGet: load(expApi.receiptRecognizeQueueLengthGet, 'queueLength', { flag: false }),
    oneRequestGet: load(expApi.receiptRecognizeOneRequestGet, 'receiptRecognitionResult', { flag: false }),
    saveEntry: act(expApi.receiptRecognizeSaveEntry),
    roleListGet: load(basicApi.roleListGet, 'roleList', { flag: false }),
    userListGet: load(expApi.receiptRecognizeUserListGet, 'userList'),
    userAdd: act(expApi.receiptRecognizeUserAdd),
    userUpdate: act(expApi.receiptRecognizeUserUpdate),
    userDelete: act(expApi.receiptRecognizeUserDelete),
    seatQuery: load(expApi.receiptRecognizeSeatQuery, 'seatQueryResult', { flag: 'loadingQuery' }),
    seatSum: load(expApi.receiptRecognizeSeatSum, 'seatSumResult', { flag: false }),
    chartSeatSum: load(expApi.receiptRecognizeChartSeatSum, 'chartSeatSumData', {
      flag: 'loadingChartSeatSum',
    }),
    seatMonitor: load(expApi.receiptRecognizeSeatMonitor, 'seatMonitorResult', { flag: 'loadingMonitor' }),
    detailGet: load(expApi.receiptRecognizeDetailGet, 'receiptRecognitionResult', { flag: false }),
    mySessionGet: load(basicApi.sysMySessionGet, 'mySession', { flag: false }),
  },
});
