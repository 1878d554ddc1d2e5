import { act, defineModel, type Id, type Json, load } from '@vorund/korvo-util';
import { expApi } from '@vorund/korvo-ws-api';
import { assisted } from './assisted';
import type { Receipt, ReceiptCheck } from './records/receipt';

const state = {
  uploading: false,
  loadingMyReceiptReportedList: false,
  loadingMyReceiptNotReportedList: false,
  loadingMyReceiptPutIntoReportDraft: false,
  loadingMyReceiptDetail: false,
  loadingMyReceiptAdd: false,
  loadingMyReceiptDelete: false,
  loadingMyReceiptWarningCheck: false,
  myReceiptReportedList: [] as Receipt[],
  myReceiptNotReportedList: [] as Receipt[],
  myReceiptDetail: null as Receipt | null,
  myReceiptAddReturn: [] as Json[],
  typeFile: [] as Json[],
  loadingMyReceiptBatchAdd: false,
  receiptIds: [] as Id[],
  myReceipts: [] as ReceiptCheck[],
};

export const myReceipt = defineModel('myReceipt', '我的发票', {
  state: state as typeof state & { loadingMyReceiptUpdate?: boolean },
  effects: {
    reportedListGet: load(
      expApi.myReceiptReportedListGet,
      'myReceiptReportedList',
      'loadingMyReceiptReportedList',
      { otherwise: [] },
    ),
    notReportedListGet: load(
      expApi.myReceiptNotReportedListGet,
      'myReceiptNotReportedList',
      'loadingMyReceiptNotReportedList',
      {
        context: {
          self: expApi.myReportDraftNotReportedReceiptListGet,
          manage: expApi.reportAssistDraftNotReportedReceiptListGet,
        },
      },
    ),
    putIntoReportDraft: act(expApi.myReceiptPutIntoReportDraft, 'loadingMyReceiptPutIntoReportDraft'),
    detailGet: assisted(
      load(expApi.myReceiptDetailGet, 'myReceiptDetail', 'loadingMyReceiptDetail', { otherwise: {} }),
    ),
    add: act(expApi.myReceiptAdd, 'loadingMyReceiptAdd'),
    batchAdd: assisted(load(expApi.myReceiptBatchAdd, 'receiptIds', 'loadingMyReceiptBatchAdd')),
    update: assisted(act(expApi.myReceiptUpdate, 'loadingMyReceiptUpdate')),
    delete: act(expApi.myReceiptDelete, 'loadingMyReceiptDelete'),
    warningCheck: load(expApi.myReceiptWarningCheck, 'myReceipts', 'loadingMyReceiptWarningCheck'),
  },
});
