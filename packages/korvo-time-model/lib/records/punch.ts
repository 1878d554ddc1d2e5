import type { Id } from '@vorund/korvo-util';
import type { WorkGroup } from './workGroup';

/** What decides whether an employee may punch here and now. */
export interface PunchContext {
  workgroup?: WorkGroup;
  currShift?: { punchTypeId?: number };
}

/** A punch as the employee sends it. */
export interface Punch {
  enoId?: Id;
  workgroupId?: Id;
  /** 10: in; 11: out; or the type that the current shift asks for. */
  punchTypeId: number;
  punchTime: string;
  geoLoc: string;
  /** The access point that the phone is connected to. */
  bbsid: string | null;
}

/** A punch as the service has sorted it: the time sheets show and relabel these. */
export interface PunchRecord {
  id: Id;
  enoId?: Id;
  name?: string;
  orgName?: string;
  tmTypeId?: number;
  tmTypeName?: string;
  /** Begins with the date as YYYY-MM-DD. */
  punchTime?: string;
}

/** One person's day in the attendance reports: present, on leave, away on duty or irregular. */
export interface AttendanceRecord {
  id?: Id;
  name?: string;
  orgName?: string;
  /** Of those present. */
  tmTypeId?: number;
  /** Of all others. */
  abnormalTypeName?: string;
}
