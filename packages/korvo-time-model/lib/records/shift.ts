import type { Id } from '@vorund/korvo-util';

/** The punches of one working day. */
export interface Shift {
  /** One dated version; `objectId` names the shift across all of them. */
  id?: Id;
  objectId?: Id;
  name?: string;
  shiftTypeName?: string;
  startTime?: string;
  endTime?: string;
  punchs?: ShiftPunch[] | null;
}

export interface ShiftPunch {
  id?: Id;
  shiftId?: Id;
  punchTime?: string;
  punchTypeName?: string;
}

/** A roster: which shift falls on which day of a cycle. */
export interface Schedule {
  /** One dated version; `objectId` names the schedule across all of them. */
  id?: Id;
  objectId?: Id;
  name?: string;
  cycleDays?: number;
  dateFrom?: string;
  shifts?: ScheduledShift[] | null;
}

export interface ScheduledShift {
  id?: Id;
  scheduleRecId?: Id;
  nominalDateNo?: number;
  shiftId?: Id;
  shiftName?: string;
  /** Set for a day off. */
  offShift?: number | boolean;
}
