/*
 * Holds a person's own expense reports, as lists by stage, one detail and the totals, together
 * with the changes to a report, its lines, approvers and receipts. Each list has its own state key
 * and loading flag, so one can be read without replacing another. The changes name no state key,
 * so lists and detail are renewed by the reads.
 */
import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { expApi } from '@vorund/korvo-ws-api';
import type { ExpenseReport, ExpenseTotals } from './records/report';

/** While a screen's callback runs, the store still holds the previous list. */
const orEmpty = { otherwise: [], callbackFirst: true };

/**
 * The five lists by stage share `orEmpty`, spread beside each one's flag: with a stored list of
 * ["first"] and an answer of ["second"], the callback still finds ["first"]. `listGet` has the
 * same empty-list fallback but doesn't ask for the callback to come first. `myExpReportDetail`
 * starts as an empty array, which is truthy, so test for `head` rather than for the value itself.
 * `loadingSumGet` starts as true, before any totals are asked for.
 */
export const myExpReport = defineModel('myExpReport', '我的报销单', {
  state: {
    loadingSumGet: true,
    myExpReportDraftList: [] as ExpenseReport[],
    myExpReportToAprroveAndDisapproveList: [] as ExpenseReport[],
    myExpReportApprovedList: [] as ExpenseReport[],
    myExpReportToAprroveList: [] as ExpenseReport[],
    myExpReportDisAndApprovedList: [] as ExpenseReport[],
    /** A list only until the first report is read. */
    myExpReportDetail: [] as Json as ExpenseReport,
    myExpReportList: [] as ExpenseReport[],
    sumGetData: {} as ExpenseTotals,
  },
  flags: 'model',
  effects: {
    draftListGet: load(expApi.myReportDraftListGet, 'myExpReportDraftList', {
      flag: 'loadingMyExpReportDraftList',
      ...orEmpty,
    }),
    toAprroveAndDisapproveListGet: load(
      expApi.myReportToAprroveAndDisapproveListGet,
      'myExpReportToAprroveAndDisapproveList',
      { flag: 'loadingMyExpReportToAprroveAndDisapproveList', ...orEmpty },
    ),
    approvedListGet: load(expApi.myReportApprovedListGet, 'myExpReportApprovedList', {
      flag: 'loadingMyExpReportApprovedList',
      ...orEmpty,
    }),
    toAprroveListGet: load(expApi.myReportToAprroveListGet, 'myExpReportToAprroveList', {
      flag: 'loadingMyExpReportToAprroveList',
      ...orEmpty,
    }),
    disAndApprovedListGet: load(expApi.myReportDisAndApprovedListGet, 'myExpReportDisAndApprovedList', {
      flag: 'loadingMyExpReportDisAndApprovedList',
      ...orEmpty,
    }),
    DetailGet: load(expApi.myReportDetailGet, 'myExpReportDetail', {
      fields: 'sessionId reportId',
      callbackFirst: true,
    }),
    updateHead: act(expApi.myReportUpdateHead),
    lineUpdate: act(expApi.myReportLineUpdate, {
      flag: 'loadingMyExpReportLine',
      fields: 'sessionId reportLine',
    }),
    add: act(expApi.myReportAdd),
    submit: act(expApi.myReportSubmit),
    lineAdd: act(expApi.myReportLineAdd, { fields: 'sessionId reportId reportLine attaches' }),
    approverAdd: act(expApi.myReportApproverAdd),
    receiptsAdd: act(expApi.myReportReceiptsAdd),
    delete: act(expApi.myReportDelete),
    lineDelete: act(expApi.myReportLineDelete),
    approverDelete: act(expApi.myReportApproverDelete),
    receiptsDelete: act(expApi.myReportReceiptsDelete),
    copyToDraft: act(expApi.myReportCopyToDraft),
    close: act(expApi.myReportClose),
    sumGet: load(expApi.myReportSumGet, 'sumGetData', { flag: 'loadingSumGet', otherwise: {} }),
    listGet: load(expApi.myReportListGet, 'myExpReportList', {
      flag: 'loadingMyExpReportList',
      otherwise: [],
    }),
  },
});
