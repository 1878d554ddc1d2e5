import type { ExpenseReport, ExpenseTotals } from '@vorund/korvo-exp-model/lib/records/report';
import type { expApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { Refusal } from '../refusal';
import { APPROVED, DENIED, decide } from '../world/approvals';
import type { Company, Employee, FiledReport } from '../world/company';
import { isWithin } from '../world/dates';
import { inAnotherOrder } from '../world/inAnotherOrder';
import { addLine, draftReport, putReceipts, submitReport } from '../world/reports';
import type { Session } from '../world/sessions';
import { postilsOf, requestRecord } from './approvals';
import { findReceipts } from './receipts';

export function findReport({ company, me }: Session, id: unknown): FiledReport {
  const report = company.reports.find((one) => one.id === String(id) && one.reporter === me);
  if (!report) throw new Refusal('报销单不存在或已被删除');
  return report;
}

/** "1" waits, "2" is on its way, "3" is approved, "4" denied, "6" audited. */
function statusOf({ steps }: NonNullable<FiledReport['request']>) {
  if (steps.some(({ decision }) => decision?.statusId === DENIED)) return '4';
  if (steps.every(({ decision }) => decision)) return '6';
  if (steps.every(({ decision, isAudit }) => decision || isAudit)) return '3';
  return steps.some(({ decision }) => decision) ? '2' : '1';
}

/** After a refusal nobody else is asked. */
function reached({ steps }: NonNullable<FiledReport['request']>) {
  const denial = steps.findIndex(({ decision }) => decision?.statusId === DENIED);
  return denial < 0 ? steps : steps.slice(0, denial + 1);
}

export const reportRecord =
  (me: Employee) =>
  ({ content, request, postils }: FiledReport): ExpenseReport => {
    const { head, lines, receipts, attaches, property, schedule } = content;
    return {
      head: { ...head, submitTime: request?.timeInsert, statusId: request ? statusOf(request) : '0' },
      approvers: request
        ? reached(request).map(({ approver, decision }) => ({
            approverName: approver.fullname,
            processTime: decision?.processTime,
            approved: decision && (decision.statusId === APPROVED ? 1 : 0),
          }))
        : (content.approvers ?? undefined),
      lines: (lines ?? []).map((line) => ({ ...line, property: inAnotherOrder(line, line.property ?? []) })),
      receipts: receipts ?? [],
      attaches: attaches ?? [],
      property: inAnotherOrder(content, property ?? []),
      schedule,
      postils: request && inAnotherOrder(request, [...postils, ...postilsOf(request)]),
      afRequest: request && requestRecord(me)(request),
    };
  };

const mine = ({ company, me }: Session) => company.reports.filter(({ reporter }) => reporter === me);

export function findSubmitted({ reports }: Company, reportId: unknown) {
  const report = reports.find(({ id }) => id === String(reportId));
  if (!report) throw new Refusal('报销单不存在或已被删除');
  return report;
}

function remove(session: Session, reportId: unknown) {
  const { reports } = session.company;
  reports.splice(reports.indexOf(findReport(session, reportId)), 1);
}

/** Approvers send the report back with the amounts that they grant. */
function keepAmounts({ reports }: Company, { head, lines }: ExpenseReport) {
  const report = reports.find(({ id }) => id === head?.id);
  if (report) report.content.lines = lines;
}

/** What was claimed and granted, by kind of expense. */
function totalsOf(session: Session): ExpenseTotals {
  const sums = new Map<string, [number, number]>();
  for (const { content, request } of mine(session)) {
    if (!request) continue;
    const isGranted = ['3', '6'].includes(statusOf(request));
    for (const { detail } of content.lines ?? []) {
      const { name = '', reimbursementClaimed = 0, reimbursementApproved = 0 } = detail ?? {};
      const [claimed, granted] = sums.get(name) ?? [0, 0];
      sums.set(name, [
        claimed + Number(reimbursementClaimed),
        granted + (isGranted ? Number(reimbursementApproved) : 0),
      ]);
    }
  }
  const row = (name: string, amounts: number[]) => ({
    fields: [
      { name, textAlign: 'left' as const },
      ...amounts.map((amount) => ({ name: amount.toFixed(2), textAlign: 'right' as const })),
    ],
  });
  const all = [0, 1].map((column) => [...sums.values()].reduce((sum, amounts) => sum + amounts[column], 0));
  const fields = ['费用类型', '申报金额', '已批金额'].map((name) => ({ name, isHeader: true }));
  return {
    tables: [{ rows: [{ fields }, ...[...sums].map(([name, sum]) => row(name, sum)), row('合计', all)] }],
  };
}

export const reports = play<typeof expApi>({
  // The newest last, where the client's list opens.
  myReportDraftListGet: (_, session) =>
    mine(session)
      .filter(({ request }) => !request)
      .map(reportRecord(session.me))
      .reverse(),
  myReportListGet: ({ dateFrom, dateTo }, session) =>
    mine(session)
      .filter(({ request }) => request && isWithin(request.timeInsert, dateFrom, dateTo))
      .map(reportRecord(session.me)),
  myReportSumGet: (_, session) => totalsOf(session),
  myReportDetailGet: ({ reportId }, session) => reportRecord(session.me)(findReport(session, reportId)),
  myReportAdd({ report: head, receiptIdList, schedule }, session) {
    const receipts = findReceipts(session, receiptIdList);
    draftReport(session.company, session.me, { head, receipts, schedule });
  },
  myReceiptPutIntoReportDraft({ receiptIdList }, session) {
    const draft = mine(session).find(({ request }) => !request);
    if (!draft) throw new Refusal('没有报销单草稿');
    putReceipts(session.company, draft.content, findReceipts(session, receiptIdList));
  },
  myReportSubmit({ reportId }, session) {
    const report = findReport(session, reportId);
    if (report.request) throw new Refusal('报销单已提交');
    if (!report.content.lines?.length) throw new Refusal('报销单没有费用明细');
    submitReport(session.company, report);
  },
  myReportDelete: ({ reportId }, session) => remove(session, reportId),
  myReportClose: ({ reportId }, session) => remove(session, reportId),
  myReportCopyToDraft({ oldReportId }, session) {
    const { company, me } = session;
    const {
      head,
      schedule = null,
      lines,
      ...rest
    } = structuredClone(findReport(session, oldReportId).content);
    const { content } = draftReport(company, me, { head: { ...head }, receipts: [], schedule });
    Object.assign(content, rest);
    for (const line of lines ?? []) addLine(company, content, line);
  },

  reportApprovalDetailGet: ({ reportId }, { company, me }) =>
    reportRecord(me)(findSubmitted(company, reportId)),
  reportApprove({ report, ...decision }, { company, me }) {
    decide(company, me, APPROVED, decision);
    keepAmounts(company, report);
  },
  reportApproveAndForward({ report, forwardUserId, ...decision }, { company, me }) {
    decide(company, me, APPROVED, { ...decision, forwardTo: forwardUserId });
    keepAmounts(company, report);
  },
  reportDeny: (decision, { company, me }) => decide(company, me, DENIED, decision),
});
