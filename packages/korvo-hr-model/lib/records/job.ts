import type { Id } from '@vorund/korvo-util';

/** One dated version of a job. */
export interface Job {
  id: Id;
  jobId: Id;
  domainId?: Id;
  name?: string;
  code?: string;
  orgId?: Id;
  orgName?: string;
  managerLevelId?: Id;
  managerLevelName?: string;
  supervisorEnoId?: Id;
  supervisorEnoName?: string;
  dateFrom?: string;
  dateTo?: string;
}
