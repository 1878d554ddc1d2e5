import type { ReportDraft } from '@vorund/korvo-exp-model/lib/records/report';
import type { expApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { Refusal } from '../refusal';
import type { FiledReport } from '../world/company';
import {
  addLine,
  putReceipts,
  storedLine,
  storedSchedule,
  sumUp,
  takeOutReceipt,
  withoutDeleted,
} from '../world/reports';
import type { Session } from '../world/sessions';
import { findReceipts, unreported } from './receipts';
import { findReport } from './reports';

/** A session has one report open at a time: every operation but the first means that one. */
function openReport({ openReport }: Session) {
  if (!openReport) throw new Refusal('没有打开的报销单草稿');
  return openReport;
}

const openDraft = (session: Session): ReportDraft => openReport(session).draft;

function open(session: Session, report: FiledReport): ReportDraft {
  if (report.request) throw new Refusal('报销单已提交');
  const draft = structuredClone(report.content);
  session.openReport = { report, draft };
  return draft;
}

/** "DEL" marks what goes with the next save. */
const markDeleted = <T extends { uid?: string }>(list: T[] | null | undefined, uid: unknown) =>
  list?.map((one) => (one.uid === String(uid) ? { ...one, operation: 'DEL' } : one));

export const reportDraft = play<typeof expApi>({
  myReportDraftOpen: ({ reportId }, session) => open(session, findReport(session, reportId)),
  myReportDraftGet: (_, session) => session.openReport?.draft ?? null,
  myReportDraftSave(_, session) {
    const { report, draft } = openReport(session);
    // Another phone of the same person may have it open too.
    if (findReport(session, report.id).request) throw new Refusal('报销单已提交');
    report.content = withoutDeleted(draft);
    session.openReport = undefined;
    return report.content;
  },
  myReportDraftClose(_, session) {
    openReport(session);
    session.openReport = undefined;
  },

  myReportDraftHeadGet: (_, session) => openDraft(session).head,
  myReportDraftHeadUpdate({ head }, session) {
    const draft = openDraft(session);
    draft.head = { ...draft.head, ...head };
  },
  myReportDraftApproversSet({ approvers }, session) {
    openDraft(session).approvers = approvers;
    return approvers;
  },
  myReportDraftPropertyUpdate({ property }, session) {
    openDraft(session).property = property;
    return property;
  },
  myReportDraftScheduleUpdate({ schedule }, session) {
    const draft = openDraft(session);
    draft.schedule = storedSchedule(session.company, schedule);
    return draft.schedule;
  },

  myReportDraftLineAdd({ line }, session) {
    const draft = openDraft(session);
    addLine(session.company, draft, storedLine(line));
    return draft;
  },
  myReportDraftLineUpdate({ line }, session) {
    const draft = openDraft(session);
    draft.lines = draft.lines?.map((one) => (one.uid === line.uid ? storedLine(line) : one));
    sumUp(draft);
    return draft;
  },
  myReportDraftLineDelete({ reportLineId }, session) {
    const draft = openDraft(session);
    draft.lines = markDeleted(draft.lines, reportLineId);
    sumUp(draft);
    return draft;
  },

  /** What was taken out of the draft can be put in again. */
  myReportDraftNotReportedReceiptListGet(_, session) {
    const takenOut = openDraft(session).receipts?.filter(({ operation }) => operation === 'DEL') ?? [];
    const ids = takenOut.map(({ head }) => head?.id);
    return [...new Set([...unreported(session), ...findReceipts(session, ids)])];
  },
  myReportDraftReceiptsPutIntoReportDraft({ receiptIds }, session) {
    const draft = openDraft(session);
    putReceipts(session.company, draft, findReceipts(session, receiptIds));
    return draft.receipts;
  },
  myReportDraftReceiptUpdate({ receipt }, session) {
    const draft = openDraft(session);
    const { uid } = receipt.head;
    // The expenses follow: the former goes with its part of them, and the corrected one brings its own.
    takeOutReceipt(draft, uid);
    draft.receipts = draft.receipts?.filter(({ head }) => head?.uid !== uid);
    putReceipts(session.company, draft, [receipt]);
  },
  myReportDraftReceiptDelete({ receiptId }, session) {
    const draft = openDraft(session);
    takeOutReceipt(draft, String(receiptId));
    return draft.receipts;
  },
});
