/*
 * Holds a person's own receipts, split into those already in a report and those not, and the
 * effects that add, change, check and delete them. Three effects pass through `assisted` before
 * they join the rest.
 */
import { act, defineModel, type Id, type Json, load } from '@vorund/korvo-util';
import { expApi } from '@vorund/korvo-ws-api';
import { assisted } from './assisted';
import type { Receipt, ReceiptCheck } from './records/receipt';

/**
 * `myReceiptDetail` is null before the first read, but an answer without data stores {}, so a null
 * check alone doesn't prove that a receipt is there. `myReceipts` holds the warnings found by
 * `warningCheck`, not receipts. `batchAdd` is a `load` because the ids it returns are kept in
 * `receiptIds`.
 */
export const myReceipt = defineModel('myReceipt', '我的发票', {
  state: {
    /** Unset until its effect first runs. */
    loadingMyReceiptUpdate: undefined as boolean | undefined,
    uploading: false,
    myReceiptReportedList: [] as Receipt[],
    myReceiptNotReportedList: [] as Receipt[],
    myReceiptDetail: null as Receipt | null,
    myReceiptAddReturn: [] as Json[],
    typeFile: [] as Json[],
    receiptIds: [] as Id[],
    myReceipts: [] as ReceiptCheck[],
  },
  flags: 'model',
  effects: {
    ...assisted({
      detailGet: load(expApi.myReceiptDetailGet, 'myReceiptDetail', {
        flag: 'loadingMyReceiptDetail',
        otherwise: {},
      }),
      batchAdd: load(expApi.myReceiptBatchAdd, 'receiptIds'),
      update: act(expApi.myReceiptUpdate),
    }),
    reportedListGet: load(expApi.myReceiptReportedListGet, 'myReceiptReportedList', {
      flag: 'loadingMyReceiptReportedList',
      otherwise: [],
    }),
    notReportedListGet: load(expApi.myReceiptNotReportedListGet, 'myReceiptNotReportedList', {
      flag: 'loadingMyReceiptNotReportedList',
      self: expApi.myReportDraftNotReportedReceiptListGet,
      manage: expApi.reportAssistDraftNotReportedReceiptListGet,
    }),
    putIntoReportDraft: act(expApi.myReceiptPutIntoReportDraft),
    add: act(expApi.myReceiptAdd),
    delete: act(expApi.myReceiptDelete),
    warningCheck: load(expApi.myReceiptWarningCheck, 'myReceipts'),
  },
});
