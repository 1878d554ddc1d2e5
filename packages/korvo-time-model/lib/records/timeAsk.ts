import type { AfRequest } from '@vorund/korvo-basic-model/lib/records/afRequest';
import type { Id } from '@vorund/korvo-util';

export type TimeAskKind = 'PRIVATE_LEAVE' | 'DUTY_LEAVE' | 'OVERTIME' | 'REPORT_MEND' | 'SHIFT_EX' | 'OFF_EX';

/** A time request as its form submits it, with the one block of its kind. */
export interface TimeAsk {
  askTypeId: TimeAskKind;
  askTypeName?: string;
  enoId?: Id;
  pid?: Id;
  reasonId: number | null;
  description?: string;
  tmTypeId?: number;
  workDays?: number | null;
  naturalDays?: number;
  submitTime?: string;
  /** The day of the event that the leave is for. */
  occurDate?: string;
  leave?: Leave;
  overtime?: Overtime;
  reportMend?: PunchMend;
  shiftExchange?: ShiftExchange;
  offExchange?: OffExchange;
}

/** A time request as the service shows it. */
export interface TimeAskDetail {
  askTypeId?: TimeAskKind;
  askTypeName?: string;
  /** The applicant's. */
  name?: string;
  reasonName?: string;
  description?: string;
  workDays?: number;
  /** The block of the request's kind, as JSON text. */
  content?: string;
  request?: AfRequest;
  /** Whom a leave on duty or overtime is for. */
  enos?: { id: Id; name: string }[];
}

export interface Leave {
  dateFrom?: string;
  dateTo?: string;
  /** 1: the first half of a day; 2: the second; 3: one day; 4: several; 0 for a leave on duty. */
  timeLengthType?: number;
  /** 0: none; 1: the first day; 2: the last; 3: both; 4: every day. */
  partialDaysType?: number;
  /** Null for half a day. */
  partialDayHours?: number | null;
  halfDay?: number;
}

export interface Overtime {
  dateFrom?: string;
  dateTo?: string;
  /** On each working day. */
  wkDayHours?: number | string;
  /** As a leave's `partialDaysType`, for days off. */
  offDayPartialType?: number;
  offDayHours?: number | null;
  offDayHalfDay?: number;
}

export interface PunchMend {
  punchTypeId?: Id;
  /** Only in a request's `content`. */
  punchTypeName?: string;
  punchTime?: string;
  shiftRecId?: Id;
}

export interface ShiftExchange {
  scheduleObjectId?: Id | null;
  fromDate?: string;
  fromShiftObjectId?: Id | null;
  fromShiftObjectName?: string | null;
  toDate?: string;
  toShiftObjectId?: Id | null;
  toShiftObjectName?: string | null;
}

export interface OffExchange {
  workDateFrom?: string;
  workDateEnd?: string;
  offDateFrom?: string;
  offDateEnd?: string;
}
