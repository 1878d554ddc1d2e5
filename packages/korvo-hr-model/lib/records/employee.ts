import type { Id } from '@vorund/korvo-util';

export interface Employee {
  /** The person. */
  pid?: Id;
  /** The job number. */
  pno?: string;
  fullname?: string;
  genderId?: Id;
  orgId?: Id;
  orgName?: string;
  /** Only where the list was asked for users. */
  userId?: Id;
  primaryEnoId?: Id;
  /** The pay sheet that the employee is in. */
  paySheetName?: string;
}
