import type { Leave, TimeAsk, TimeAskKind } from '@vorund/korvo-time-model/lib/records/timeAsk';
import dayjs from 'dayjs';
import { submit } from './approvals';
import type { Company, Employee, FiledTimeAsk } from './company';
import { TIME_TYPES } from './timeTypes';
import { punchTypeName } from './workGroup';

const KIND_NAMES: Record<TimeAskKind, string> = {
  PRIVATE_LEAVE: '请假申请',
  DUTY_LEAVE: '因公缺勤申请',
  OVERTIME: '加班申请',
  REPORT_MEND: '补卡申请',
  SHIFT_EX: '调班申请',
  OFF_EX: '调休申请',
};

export const typeNameOf = ({ askTypeId, tmTypeId }: TimeAsk) =>
  TIME_TYPES.find(({ id }) => id === Number(tmTypeId))?.name ?? KIND_NAMES[askTypeId];

/** The part of a request that belongs to its kind: the leave, the overtime ... */
export const contentOf = ({ leave, overtime, reportMend, shiftExchange, offExchange }: TimeAsk) =>
  leave ??
  overtime ??
  (reportMend && { ...reportMend, punchTypeName: punchTypeName(reportMend.punchTypeId) }) ??
  shiftExchange ??
  offExchange ??
  {};

/**
 * The first and the last day. A leave whose end nobody has chosen ends at midnight, which the next day begins with: by the
 * applicant's clock, which may not be that of this service.
 */
export function daysOfLeave({ dateFrom, dateTo }: Leave) {
  const first = dayjs(dateFrom);
  const later = Math.round(dayjs(dateTo).diff(first, 'day', true)) - (dateTo?.includes('T') ? 1 : 0);
  return [first, first.add(later, 'day')].map((day) => day.format('YYYY-MM-DD'));
}

/** "年休假 2020-09-01 至 2020-09-02" */
function summaryOf(ask: TimeAsk) {
  const days = ask.leave
    ? daysOfLeave(ask.leave)
    : Object.values(contentOf(ask))
        .filter((value) => /^\d{4}-\d\d-\d\d/.test(value))
        .map((day) => dayjs(day).format('YYYY-MM-DD'));
  const ends = new Set([days[0], days.at(-1)]);
  return [typeNameOf(ask), [...ends].join(' 至 ')].join(' ');
}

export interface TimeAskForm {
  ask: TimeAsk;
  enoIds: string[];
  approverUserIds: string[];
  reviewerUserIds: string[];
}

export function fileTimeAsk(company: Company, applicant: Employee, form: TimeAskForm): FiledTimeAsk {
  const { ask, enoIds, approverUserIds, reviewerUserIds } = form;
  const id = company.newId();
  const application = {
    transId: 'TIME_ASK' as const,
    objectId: id,
    subject: `${applicant.fullname}的${KIND_NAMES[ask.askTypeId]}`,
    summary: summaryOf(ask),
    applicant,
  };
  const request = submit(company, application, approverUserIds, reviewerUserIds);
  const filed = { id, ask, enoIds, request };
  company.timeAsks.push(filed);
  return filed;
}
