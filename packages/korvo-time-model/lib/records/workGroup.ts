import type { LocationWifi, WorkLocation } from '@vorund/korvo-hr-model/lib/records/system';
import type { Id } from '@vorund/korvo-util';
import type { Schedule, Shift } from './shift';

/** Lists carry a choice as a number, forms as a text. */
type Code = number | string;

/** Who punches where, how and by which hours. */
export interface WorkGroup {
  /** One dated version; `objectId` names the group across all of them. */
  id?: Id;
  objectId?: Id;
  name?: string;
  /** 1: members punch; 2: they only report exceptions. */
  reportType?: Code;
  /** 1: the usual week, by a shift; 2: by day, and 3: any other, both by a schedule. */
  workMode?: Code;
  shift?: Shift;
  /** The shift's `objectId`, as a form sends it. */
  shiftId?: Id | null;
  schedule?: Schedule;
  /** The schedule's `objectId`, as a form sends it. */
  scheduleId?: Id | null;
  /** 1: punches come from the phone; 2: from imported files. */
  tcdTypeId?: Code | null;
  holidayCalendarId?: Id;
  holidayCalendarName?: string;
  attendProgram?: GraceTimes | null;
  enoObjects?: GroupMember[] | null;
  /** Who is left out. */
  enoExcObjects?: GroupMember[] | null;
  locObjects?: PunchPlace[] | null;
  /** User ids, joined by commas; `reportToName` has their names in the same order. */
  reportToUserIdList?: string;
  reportToName?: string;
  tcdRestrict?: PunchRestriction;
  dateFrom?: string | null;
}

export interface GroupMember {
  /** The employment record. */
  objectId?: Id;
  objectName?: string;
  objectTypeId?: 'eno';
}

export interface PunchPlace extends WorkLocation {
  /** Where it lies, in the text form of a punch's own `geoLoc`. */
  geoLoc?: string;
  wifis?: LocationWifi[] | null;
}

export interface PunchRestriction {
  /** Set when a punch counts only near a place of the work group. */
  radiusRestrict?: number | boolean;
  /** The allowed distance in metres. */
  radiusMargin?: number | string;
}

/** Each grace counts minutes from 1 to 30, and applies while its track is 1. */
export interface GraceTimes {
  tardyTrack?: number;
  tardyGrace?: number;
  earlyOutTrack?: number;
  earlyOutGrace?: number;
  longMealTrack?: number;
  longMealGrace?: number;
}
