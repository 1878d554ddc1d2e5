import type { Leave, TimeAsk } from '@vorund/korvo-time-model/lib/records/timeAsk';
import type { TimeType } from '@vorund/korvo-time-model/lib/records/timeType';
import dayjs from 'dayjs';
import { getDateDuration } from '../../../helpers/dates';
import { type PartialDays, type PartialDaysChoice, partialDaysOf } from './partialDays';

const NATURAL_DAYS = 5;
const FIRST_HALF = 1;
const SECOND_HALF = 2;
const ONE_DAY = 3;
const SEVERAL_DAYS = 4;

/** How long a private leave lasts. Of several days, the service says how many count. */
export const LENGTHS = {
  day: { title: '一天', timeLengthType: ONE_DAY, days: 1 },
  am: { title: '上半天', timeLengthType: FIRST_HALF, days: 0.5 },
  pm: { title: '下半天', timeLengthType: SECOND_HALF, days: 0.5 },
  days: { title: '多天', timeLengthType: SEVERAL_DAYS, days: undefined },
};

/** A leave for an event has a length of its own. */
export const EVENT_LEAVE = { timeLengthType: SEVERAL_DAYS, days: 10 };

/** How long a leave lasts that ends on its first day. It is sent with the midnight after it. */
export const lengthInOneDay = ({ timeLengthType }: Leave) =>
  Object.values(LENGTHS).find((length) => length.days && length.timeLengthType === Number(timeLengthType));

const hasTime = (moment?: string | null) => (moment ?? '').length > 'YYYY-MM-DD'.length;

/**
 * An end that nobody has chosen is sent as the midnight after the leave, beside a start without a time. It is midnight where
 * the leave was asked for. Noon of the last day has the same date in universal time.
 */
export const lastDayOf = ({ dateFrom, dateTo }: Leave) =>
  hasTime(dateTo) && !hasTime(dateFrom)
    ? dayjs(dateTo).subtract(12, 'hour').toJSON()?.slice(0, 'YYYY-MM-DD'.length)
    : dateTo;

export type LeaveLengthKey = keyof typeof LENGTHS;

/** "2个工作日" */
export const withUnit = (type?: TimeType) => (days: number) =>
  `${days}${type?.unit_id === NATURAL_DAYS ? '个自然日' : '个工作日'}`;

/** What the form of a leave asks for, beside what every time request has. */
export interface LeaveFields {
  type?: TimeType;
  /** When that happened which a private leave is for. */
  occurDate?: string;
  startDate?: string;
  endDate?: string;
  leaveDays?: PartialDaysChoice;
  /** In days. */
  amount?: number;
}

export interface PrivateLeaveFields extends LeaveFields {
  timeLength?: LeaveLengthKey;
}

export function privateLeaveRequest(values: PrivateLeaveFields): Partial<TimeAsk> {
  const { timeLength, occurDate, ...fields } = values;
  const { startDate, endDate, amount = 0 } = fields;
  const { timeLengthType } = timeLength ? LENGTHS[timeLength] : EVENT_LEAVE;
  const dateTo = endDate ?? dayjs(startDate).add(Math.round(amount), 'day').toISOString();
  return { ...leaveRequest(fields, dateTo, timeLengthType), occurDate };
}

export const dutyLeaveRequest = (fields: LeaveFields) => leaveRequest(fields, fields.endDate, 0);

function leaveRequest(
  { type, startDate, leaveDays, amount }: LeaveFields,
  dateTo: string | undefined,
  timeLengthType: number,
): Partial<TimeAsk> {
  return {
    tmTypeId: type?.id,
    workDays: Number(amount ?? 0),
    naturalDays: getDateDuration(startDate, dateTo),
    submitTime: new Date().toISOString(),
    leave: { dateFrom: startDate, dateTo, timeLengthType, ...partialDaysOf(leaveDays) },
  };
}

/** How the service counts a leave on duty: several days, one, or the half of one. */
export function dutyLengthType(start: string, end: string, partialDays: Required<PartialDays>) {
  const { partialDaysType, partialDayHours, halfDay } = partialDays;
  if (start !== end) return SEVERAL_DAYS;
  const isHalf = halfDay === 1 || partialDayHours === 4;
  return isHalf && partialDaysType <= SECOND_HALF ? partialDaysType : ONE_DAY;
}
