import type { ParticipantList } from '@vorund/korvo-exp-model/lib/records/approval';
import type { YearFigures } from '@vorund/korvo-exp-model/lib/records/monitor';
import type { ExpenseLine, ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import type { basicApi, expApi } from '@vorund/korvo-ws-api';
import dayjs from 'dayjs';
import { play } from '../play';
import { APPROVED, DENIED, isGranted, openStep } from '../world/approvals';
import { setAuditors } from '../world/auditors';
import type { Company, FiledReport } from '../world/company';
import { isWithin } from '../world/dates';
import { expTypeName } from '../world/expenseTypes';
import { addLine, storedLine, sumUp } from '../world/reports';
import type { Session } from '../world/sessions';
import { findSubmitted, reportRecord } from './reports';

/** Whoever works on a report may comment on it, and say what its expenses belong to. */
function save({ company, me }: Session, { head, keys, postils }: ExpenseReport) {
  const report = findSubmitted(company, head?.id);
  if (keys) report.content.property = keys;
  for (const { operation, postil } of postils ?? []) {
    if (operation === 'ADD') report.postils.push({ poster: me.fullname, postil });
  }
}

function updateLine({ reports }: Company, reportLine: ExpenseLine) {
  for (const { content } of reports) {
    const line = content.lines?.find(({ detail }) => detail?.id === reportLine.detail?.id);
    if (line) Object.assign(line, storedLine(reportLine));
    if (line) sumUp(content);
  }
}

const audited = (
  { company, me }: Session,
  decided: number,
  { dateFrom, dateTo }: { dateFrom: string; dateTo: string },
) =>
  company.reports
    .filter(({ request }) =>
      request?.steps.some(
        ({ isAudit, approver, decision }) =>
          isAudit &&
          approver === me &&
          decision?.statusId === decided &&
          isWithin(decision.processTime, dateFrom, dateTo),
      ),
    )
    .map((report) => reportRecord(me)(report).head);

const isWaiting = ({ request }: FiledReport) => Boolean(request && openStep(request));
const isPassed = ({ request }: FiledReport) => Boolean(request && isGranted(request));

/** Beside the reports that are kept here. */
const SPENT = [18240, 9635.5, 26410, 31208.8, 24977, 28650, 35120.6, 22018, 40366, 17890.4, 29745, 33102];

/** What the company has spent in each month of a year. */
function monthly({ reports }: Company, year: number) {
  const isPast = (month: number) => dayjs().isAfter(dayjs(new Date(year, month)), 'month');
  const months = SPENT.map((amount, month) => ({
    name: `${month + 1}月`,
    amount: isPast(month) ? amount : 0,
  }));
  for (const { content, request } of reports) {
    const submitted = dayjs(request?.timeInsert);
    if (request && submitted.year() === year) {
      months[submitted.month()].amount += Number(content.head?.grossAmount ?? 0);
    }
  }
  return months;
}

export const reportAudits = play<typeof expApi>({
  reportMySuspendedListGet: (_, { company, me }) =>
    company.reports
      .filter(({ request }) => request && openStep(request)?.approver === me)
      .map(reportRecord(me))
      .map(({ head, afRequest }) => ({ head, afRequest })),
  reportAuditPassedListGet: (period, session) => audited(session, APPROVED, period),
  reportAuditFailedListGet: (period, session) => audited(session, DENIED, period),
  reportDetailGet: ({ reportId }, { company, me }) => reportRecord(me)(findSubmitted(company, reportId)),
  reportSave: ({ report }, session) => save(session, report),
  reportApprovalSave: ({ report }, session) => save(session, report),
  reportAuditLineAdd({ reportLine }, { company }) {
    const { reportId, expTypeId, grossAmount } = reportLine.detail;
    const granted = { reimbursementClaimed: grossAmount, reimbursementApproved: grossAmount };
    const detail = { ...reportLine.detail, ...granted, name: expTypeName(expTypeId) };
    addLine(company, findSubmitted(company, reportId).content, storedLine({ ...reportLine, detail }));
  },
  reportAuditLineUpdate: ({ reportLine }, { company }) => updateLine(company, reportLine),
  reportApprovalLineUpdate: ({ reportLine }, { company }) => updateLine(company, reportLine),
  reportLineDelete({ reportId, reportLineId }, { company }) {
    const { content } = findSubmitted(company, reportId);
    content.lines = content.lines?.filter(({ detail }) => detail?.id !== String(reportLineId));
    sumUp(content);
  },
  monitorInfo({ year }, { company }): YearFigures {
    const months = monthly(company, dayjs(year).year());
    return {
      reportCount: company.reports.filter(isWaiting).length,
      settleCount: company.reports.filter(isPassed).length,
      amountTotal: months.reduce((sum, { amount }) => sum + amount, 0),
      sumByOrgMonthData: months,
    };
  },
});

/** Who audits what the approvers have let pass. */
export const auditSteps = play<typeof basicApi>({
  afStepApproverUserListGet: ({ stepCode }, { company }): ParticipantList =>
    company.auditSteps[stepCode] ?? { listSourceId: '1', objects: [] },
  afStepApproverUserListUpdate: ({ stepCode, userList }, { company }) =>
    setAuditors(company, stepCode, userList),
});
