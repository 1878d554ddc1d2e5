import type { Receipt } from '@vorund/korvo-exp-model/lib/records/receipt';
import type { ExpenseLine, ReportDraft, ReportHead } from '@vorund/korvo-exp-model/lib/records/report';
import type { TravelSchedule } from '@vorund/korvo-exp-model/lib/records/schedule';
import { type ApprovalRequest, managerOf, submit, userIdsOf } from './approvals';
import { type Company, type Employee, nameIn } from './company';

export interface FiledReport {
  id: string;
  reporter: Employee;
  content: ReportDraft;
  /** Once it was submitted. */
  request?: ApprovalRequest;
}

interface NewReport {
  head: ReportHead;
  receipts: Receipt[];
  schedule: TravelSchedule | null;
}

export function draftReport(company: Company, reporter: Employee, { head, receipts, schedule }: NewReport) {
  const id = company.newId();
  const manager = managerOf(company, reporter);
  const content: ReportDraft = {
    head: {
      payeeEnoId: reporter.enoId,
      payeeEnoName: reporter.fullname,
      ...head,
      id,
      enoName: reporter.fullname,
      enoOrgName: nameIn(company.orgs, reporter.orgId),
    },
    attaches: [],
    approvers: [{ approverPid: manager.pid, approverName: manager.fullname }],
    property: [],
    lines: [],
    receipts: [],
    schedule,
  };
  putReceipts(company, content, receipts);
  const report: FiledReport = { id, reporter, content };
  company.reports.unshift(report);
  return report;
}

/** Each line of a receipt becomes an expense of the report. */
export function putReceipts(company: Company, content: ReportDraft, receipts: Receipt[]) {
  for (const receipt of receipts) {
    const inReport = { ...receipt, head: { ...receipt.head, uid: company.newId() } };
    content.receipts = [...(content.receipts ?? []), inReport];
    for (const { regionId, regionName, amount, ...entries } of receipt.lines ?? []) {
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
      addLine(company, content, { detail, receiptLines: [{ receipt: inReport }] });
    }
  }
}

export function addLine(company: Company, content: ReportDraft, line: ExpenseLine) {
  const stored = { ...line, uid: company.newId(), detail: { ...line.detail, id: company.newId() } };
  content.lines = [...(content.lines ?? []), stored];
  sumUp(content);
}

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

export function submitReport(company: Company, report: FiledReport) {
  const { head, approvers } = report.content;
  const pids = approvers?.map(({ approverPid }) => approverPid) ?? [];
  report.request = submit(
    company,
    {
      transId: 'EXP_REPORT',
      objectId: report.id,
      subject: `${report.reporter.fullname}的报销单`,
      summary: `${head?.purpose ?? ''} ${head?.grossAmount}元`,
      applicant: report.reporter,
    },
    userIdsOf(company, pids),
    [],
  );
  return report.request;
}
