import type { PropertyCell } from '@vorund/korvo-exp-model/lib/records/property';
import type { Receipt } from '@vorund/korvo-exp-model/lib/records/receipt';
import type { ExpenseLine, ReportDraft, ReportHead } from '@vorund/korvo-exp-model/lib/records/report';
import type { TravelSchedule } from '@vorund/korvo-exp-model/lib/records/schedule';
import { submit, userIdsOf } from './approvals';
import { reportAuditor } from './auditors';
import { type Company, type Employee, type FiledReport, nameIn } from './company';
import { managerOf } from './employmentFile';

/** The column of what expenses belong to that has the departments. */
export const UNIT_COLUMN = '200402';

interface NewReport {
  head: ReportHead;
  receipts: Receipt[];
  schedule: TravelSchedule | null;
}

export function draftReport(company: Company, reporter: Employee, { head, receipts, schedule }: NewReport) {
  const id = company.newId();
  const manager = managerOf(company, reporter);
  const payee = company.employees.find(({ enoId }) => enoId === head.payeeEnoId) ?? reporter;
  const content: ReportDraft = {
    head: {
      ...head,
      payeeEnoId: payee.enoId,
      payeeEnoName: payee.fullname,
      id,
      enoName: reporter.fullname,
      enoOrgName: nameIn(company.orgs, reporter.orgId),
    },
    attaches: [],
    approvers: [{ approverPid: manager.pid, approverName: manager.fullname }],
    property: [],
    lines: [],
    receipts: [],
    schedule: schedule && storedSchedule(company, schedule),
  };
  putReceipts(company, content, receipts);
  const report: FiledReport = { id, reporter, content, postils: [] };
  company.reports.unshift(report);
  return report;
}

/** What a report has of one expense type is one line, whose receipts are told with it. */
export function putReceipts(company: Company, content: ReportDraft, receipts: Receipt[]) {
  const isIn = ({ head }: Receipt) =>
    content.receipts?.some((one) => isKept(one) && one.head?.id === head?.id);
  for (const receipt of receipts.filter((one) => !isIn(one))) {
    // One that was corrected in the report stays itself, however often that is sent.
    const uid = receipt.head?.uid ?? company.newId();
    const inReport = { ...receipt, head: { ...receipt.head, uid } };
    content.receipts = [...(content.receipts ?? []), inReport];
    for (const { regionId, regionName, amount = 0, ...entries } of receipt.lines ?? []) {
      const receiptLine = { receipt: inReport, amount: Number(amount) };
      const line = content.lines?.find(
        (one) => isKept(one) && String(one.detail?.expTypeId) === String(entries.expTypeId),
      );
      if (line) {
        line.receiptLines = [...(line.receiptLines ?? []), receiptLine];
        addTo(line, receiptLine.amount);
        continue;
      }
      const detail = {
        ...entries,
        name: entries.expTypeName ?? '',
        incurredRegionId: regionId,
        incurredRegionName: regionName,
        grossAmount: amount,
        reimbursementClaimed: amount,
        isPerDiem: 0,
        follow: 1,
      };
      addLine(company, content, { detail, receiptLines: [receiptLine] });
    }
  }
  sumUp(content);
}

function addTo({ detail = {} }: ExpenseLine, amount: number) {
  const sum = (held?: number | string) =>
    Math.max(0, Math.round(Number(held) * 100) + Math.round(amount * 100)) / 100;
  detail.grossAmount = sum(detail.grossAmount);
  detail.reimbursementClaimed = sum(detail.reimbursementClaimed);
}

/** A receipt takes its part of the expenses with it. */
export function takeOutReceipt(draft: ReportDraft, uid: string) {
  const isTaken = ({ receipt }: { receipt?: Receipt }) => receipt?.head?.uid === uid;
  draft.receipts = draft.receipts?.map((one) => (one.head?.uid === uid ? { ...one, operation: 'DEL' } : one));
  for (const line of draft.lines ?? []) {
    const taken = line.receiptLines?.filter(isTaken) as { amount?: number }[] | undefined;
    if (!taken?.length) continue;
    for (const { amount = 0 } of taken) addTo(line, -amount);
    line.receiptLines = line.receiptLines?.filter((one) => !isTaken(one));
    if (!line.receiptLines?.length) line.operation = 'DEL';
  }
  sumUp(draft);
}

export function addLine(company: Company, content: ReportDraft, line: ExpenseLine) {
  const stored = { ...line, uid: company.newId(), detail: { ...line.detail, id: company.newId() } };
  content.lines = [...(content.lines ?? []), stored];
  sumUp(content);
}

/** With where the trip goes, in one line, and the names of who travels along. */
export const storedSchedule = (company: Company, schedule: TravelSchedule): TravelSchedule => ({
  ...schedule,
  attendees: schedule.attendees?.map(({ attendeeId }) => ({
    attendeeId,
    attendeeName: company.employees.find(({ pid }) => pid === attendeeId)?.fullname,
  })),
  head: {
    ...schedule.head,
    abstractDatabase: schedule.lines
      ?.map(({ fromCityName, toCityName }) => [fromCityName, toCityName].filter(Boolean).join('-'))
      .join('，'),
  },
});

/** What is written with some names is read with others. */
export const storedLine = ({ attendees, keys, ...line }: ExpenseLine): ExpenseLine => ({
  ...line,
  property: keys ?? line.property,
  attendees: attendees?.map(({ attendeeId, attendeePid, attendeeName }) => ({
    attendeeId: attendeePid ?? attendeeId,
    attendeeName,
  })),
});

const isKept = ({ operation }: { operation?: string }) => operation !== 'DEL';

export function sumUp({ head, lines }: ReportDraft) {
  if (!head) return;
  const details = (lines ?? []).filter(isKept).map(({ detail }) => detail ?? {});
  const cents = details.map(({ grossAmount }) => Math.round(Number(grossAmount ?? 0) * 100));
  head.grossAmount = cents.reduce((sum, amount) => sum + amount, 0) / 100;
  head.abstractDatabase = [...new Set(details.map(({ name }) => name))].join('、');
}

/** What was deleted while the draft was open is gone once it is saved. */
export function withoutDeleted(draft: ReportDraft): ReportDraft {
  const { lines, receipts, attaches } = draft;
  return {
    ...draft,
    lines: lines?.filter(isKept),
    receipts: receipts?.filter(isKept),
    attaches: attaches?.filter(isKept),
  };
}

/** Who has named no department spends for their own. */
export const unitOf = ({ orgs }: Company, { orgId }: Employee): PropertyCell => ({
  colId: UNIT_COLUMN,
  value: orgId,
  valueName: nameIn(orgs, orgId),
});

export function submitReport(company: Company, report: FiledReport) {
  const { head, approvers } = report.content;
  const pids = approvers?.map(({ approverPid }) => approverPid) ?? [];
  report.request = submit(
    company,
    {
      transId: 'EXP_REPORT',
      objectId: report.id,
      subject: `${report.reporter.fullname}的报销单`,
      summary: `${head?.purpose ?? ''} ${Number(head?.grossAmount ?? 0).toFixed(2)}元`,
      applicant: report.reporter,
    },
    userIdsOf(company, pids),
    [],
  );
  const { reporter, content } = report;
  if (!content.property?.length) content.property = [unitOf(company, reporter)];
  const auditor = reportAuditor(company);
  if (auditor) report.request.steps.push({ id: company.newId(), approver: auditor, isAudit: true });
  // All that is asked for is granted, unless somebody says otherwise.
  for (const { detail } of report.content.lines ?? []) {
    if (detail) detail.reimbursementApproved = detail.reimbursementClaimed;
  }
  return report.request;
}
