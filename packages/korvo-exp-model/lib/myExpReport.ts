import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { expApi } from '@vorund/korvo-ws-api';
import type { ExpenseReport, ExpenseTotals } from './records/report';

const state = {
  loadingMyExpReportDraftList: false,
  loadingMyExpReportToAprroveAndDisapproveList: false,
  loadingMyExpReportApprovedList: false,
  loadingMyExpReportToAprroveList: false,
  loadingMyExpReportDisAndApprovedList: false,
  loadingMyExpReportUpdateHead: false,
  loadingMyExpReportLine: false,
  loadingMyExpReportAdd: false,
  loadingMyExpReportDelete: false,
  loadingMyExpReportSubmit: false,
  loadingMyExpReportLineAdd: false,
  loadingMyExpReportCopyToDraft: false,
  loadingMyExpReportClose: false,
  loadingMyExpReportDetailGet: false,
  loadingMyExpReportLineDelete: false,
  loadingMyExpReportApproverAdd: false,
  loadingMyExpReportApproverDelete: false,
  loadingMyExpReportReceiptsAdd: false,
  loadingMyExpReportReceiptsDelete: false,
  loadingMyExpReportList: false,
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
};

/** While a screen's callback runs, the store still holds the previous list. */
const orEmpty = { otherwise: [], callbackFirst: true };

export const myExpReport = defineModel('myExpReport', '我的报销单', {
  state,
  effects: {
    draftListGet: load(
      expApi.myReportDraftListGet,
      'myExpReportDraftList',
      'loadingMyExpReportDraftList',
      orEmpty,
    ),
    toAprroveAndDisapproveListGet: load(
      expApi.myReportToAprroveAndDisapproveListGet,
      'myExpReportToAprroveAndDisapproveList',
      'loadingMyExpReportToAprroveAndDisapproveList',
      orEmpty,
    ),
    approvedListGet: load(
      expApi.myReportApprovedListGet,
      'myExpReportApprovedList',
      'loadingMyExpReportApprovedList',
      orEmpty,
    ),
    toAprroveListGet: load(
      expApi.myReportToAprroveListGet,
      'myExpReportToAprroveList',
      'loadingMyExpReportToAprroveList',
      orEmpty,
    ),
    disAndApprovedListGet: load(
      expApi.myReportDisAndApprovedListGet,
      'myExpReportDisAndApprovedList',
      'loadingMyExpReportDisAndApprovedList',
      orEmpty,
    ),
    DetailGet: load(expApi.myReportDetailGet, 'myExpReportDetail', 'loadingMyExpReportDetailGet', {
      fields: 'sessionId reportId',
      callbackFirst: true,
    }),
    updateHead: act(expApi.myReportUpdateHead, 'loadingMyExpReportUpdateHead'),
    lineUpdate: act(expApi.myReportLineUpdate, 'loadingMyExpReportLine', { fields: 'sessionId reportLine' }),
    add: act(expApi.myReportAdd, 'loadingMyExpReportAdd'),
    submit: act(expApi.myReportSubmit, 'loadingMyExpReportSubmit'),
    lineAdd: act(expApi.myReportLineAdd, 'loadingMyExpReportLineAdd', {
      fields: 'sessionId reportId reportLine attaches',
    }),
    approverAdd: act(expApi.myReportApproverAdd, 'loadingMyExpReportApproverAdd'),
    receiptsAdd: act(expApi.myReportReceiptsAdd, 'loadingMyExpReportReceiptsAdd'),
    delete: act(expApi.myReportDelete, 'loadingMyExpReportDelete'),
    lineDelete: act(expApi.myReportLineDelete, 'loadingMyExpReportLineDelete'),
    approverDelete: act(expApi.myReportApproverDelete, 'loadingMyExpReportApproverDelete'),
    receiptsDelete: act(expApi.myReportReceiptsDelete, 'loadingMyExpReportReceiptsDelete'),
    copyToDraft: act(expApi.myReportCopyToDraft, 'loadingMyExpReportCopyToDraft'),
    close: act(expApi.myReportClose, 'loadingMyExpReportClose'),
    sumGet: load(expApi.myReportSumGet, 'sumGetData', 'loadingSumGet', { otherwise: {} }),
    listGet: load(expApi.myReportListGet, 'myExpReportList', 'loadingMyExpReportList', { otherwise: [] }),
  },
});
