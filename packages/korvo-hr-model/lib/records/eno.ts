import type { Id } from '@vorund/korvo-util';

/** What an employment record is assigned to from a date on: a unit, a job, a position, a boss, a place, a pay method. */
export interface EnoAssignment {
  id?: Id;
  orgId?: Id;
  /** Positions have it too: the unit of the position. */
  orgName?: string;
  jobId?: Id;
  /** For a boss, the boss's job. */
  jobName?: string;
  posId?: Id;
  posName?: string;
  reportToPid?: Id;
  reportToPersonName?: string;
  locId?: Id;
  locName?: string;
  payMethodId?: Id;
  payMethodName?: string;
  isPrimary?: number;
  /** The share, as a fraction of 1. */
  proportion?: number;
  dateFrom?: string;
  /** Absent while the assignment lasts. */
  dateTo?: string;
}

export interface EnoBasic {
  id?: Id;
  enoId?: Id;
  pid?: Id;
  name?: string;
  payOrgId?: Id;
  /** 1 works, 2 does not. */
  statusId?: Id;
  workTimeTypeId?: Id;
  workTimeTypeName?: string;
  jobInjuryGradeId?: Id;
  jobInjuryGradeName?: string;
  jobInjuryDate?: string;
  dateFrom?: string;
  /** Absent while the version is in force. */
  dateTo?: string;
}

/** A former version, with what the work was worth then. */
export interface PastBasic extends EnoBasic {
  gradeName?: string;
  step?: number;
  salaryPlanName?: string;
  employeeTypeName?: string;
  salaryBaseName?: string;
  standardSalary?: number;
}

/** The terms of a person's employment. */
export interface EnoInstance {
  id?: Id;
  pid?: Id;
  employOrgId?: Id;
  employDate?: string;
  employTypeId?: Id;
  employTypeName?: string;
  firstEmploymentTypeId?: Id;
  firstEmploymentTypeName?: string;
  /** 1 is part-time. */
  nonFullTime?: number;
  poiTypeId?: Id;
  poiTypeName?: string;
  contractMonthes?: number;
  contractSalary?: number;
  probationMonthes?: number;
  probationSalary?: number;
  /** Set once the employment has ended. */
  dateTo?: string;
}

export interface EnoSummary {
  basic?: EnoBasic;
  instance?: EnoInstance;
  salary?: { gradeName?: string; step?: number; yearSalay?: number; salaryBaseName?: string };
  orgs?: EnoAssignment[] | null;
  jobs?: EnoAssignment[] | null;
  poses?: EnoAssignment[] | null;
  reportTos?: EnoAssignment[] | null;
  locs?: EnoAssignment[] | null;
  payMethods?: EnoAssignment[] | null;
}
