import type { Id } from '@vorund/korvo-util';

/** One dated version of a position. */
export interface Pos {
  /** The version's; the position's own is `posId`. */
  id?: Id;
  posId?: Id;
  name?: string;
  code?: string;
  nameShort?: string;
  orgId?: Id;
  orgName?: string;
  jobId?: Id;
  jobName?: string;
  gradeId?: Id;
  step?: number;
  salaryPlanId?: Id;
  dateFrom?: string;
  dateTo?: string;
}
