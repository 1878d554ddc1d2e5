import { act, defineModel, type Json, load } from '@vorund/korvo-util';
import { expApi } from '@vorund/korvo-ws-api';
import type { Receipt } from './records/receipt';
import type { ExpenseReport, ReportHead } from './records/report';

/** Stored when the service sends no list. */
const orEmpty = { otherwise: [] };

export const expReport = defineModel('expReport', '报销单', {
  state: {
    loadingPostilList: false,
    reportList: [] as ExpenseReport[],
    detailReportList: [] as ExpenseReport[],
    unsettledList: [] as Json[],
    settledList: [] as Json[],
    settleList: [] as Json[],
    auditPassedList: [] as ReportHead[],
    auditFailedList: [] as ReportHead[],
    suspendedList: [] as ExpenseReport[],
    reportDetail: null as ExpenseReport | null,
    processedList: [] as Json[],
    receiptList: [] as Receipt[],
    postilList: [] as Json[],
    draftList: [] as Json[],
    balance: null as number | null,
    exportSettleListUrl: null as string | null,
    exportUnSettleListUrl: null as string | null,
  },
  effects: {
    auditPassedListGet: load(expApi.reportAuditPassedListGet, 'auditPassedList', orEmpty),
    auditFailedListGet: load(expApi.reportAuditFailedListGet, 'auditFailedList', orEmpty),
    mySuspendedListGet: load(expApi.reportMySuspendedListGet, 'suspendedList', orEmpty),
    listGet: load(expApi.reportListGet, 'reportList', orEmpty),
    detailListGet: load(expApi.reportDetailListGet, 'detailReportList', orEmpty),
    cashAdvanceBalanceGet: load(expApi.reportCashAdvanceBalanceGet, 'balance', { flag: false, otherwise: 0 }),
    unsettledListGet: load(expApi.reportUnsettledListGet, 'unsettledList', orEmpty),
    settledListGet: load(expApi.reportSettledListGet, 'settledList'),
    settleListGet: load(expApi.reportSettleListGet, 'settleList'),
    settle: act(expApi.reportSettle),
    settleCancel: act(expApi.reportSettleCancel),
    detailGet: load(expApi.reportDetailGet, 'reportDetail', { flag: 'loadingDetail' }),
    approveHeadUpdate: act(expApi.reportApproveHeadUpdate, { fields: 'sessionId report' }),
    myProcessedListGet: load(expApi.reportMyProcessedListGet, 'processedList'),
    auditLineAdd: act(expApi.reportAuditLineAdd),
    auditLineUpdate: act(expApi.reportAuditLineUpdate),
    approvalLineUpdate: act(expApi.reportApprovalLineUpdate),
    save: act(expApi.reportSave),
    approve: act(expApi.reportApprove),
    deny: act(expApi.reportDeny),
    approveAndForward: act(expApi.reportApproveAndForward),
    receiptListGet: load(expApi.reportReceiptListGet, 'receiptList', orEmpty),
    lineUpdate: act(expApi.reportLineUpdate, { fields: 'sessionId reportLine' }),
    lineAdd: act(expApi.reportLineAdd, { fields: 'sessionId reportLine newReportLine attaches' }),
    lineDelete: act(expApi.reportLineDelete),
    exportUnsettledList: load(expApi.reportExportUnsettledList, 'exportUnSettleListUrl', { flag: false }),
    exportSettledList: load(expApi.reportExportSettledList, 'exportSettleListUrl', { flag: false }),
    assistDraftListGet: load(expApi.reportAssistDraftListGet, 'draftList', { flag: 'loadingDrafList' }),
    approvalDetailGet: load(expApi.reportApprovalDetailGet, 'reportDetail', { flag: 'loadingDetail' }),
    approvalSave: act(expApi.reportApprovalSave),
  },
});
