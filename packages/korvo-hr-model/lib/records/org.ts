import type { Id } from '@vorund/korvo-util';

/** One dated version of a unit. */
export interface Org {
  /** The version's; the unit's own is `orgId`. */
  id?: Id;
  orgId?: Id;
  name?: string;
  code?: string;
  nameShort?: string;
  /** "0" for the company itself, which stands above all units. */
  orgTypeId?: Id;
  dateFrom?: string;
  /** Absent while the version is in force. */
  dateTo?: string;
}

/** One dated version of who manages a unit. */
export interface OrgManager {
  id?: Id;
  orgId?: Id;
  objectTypeId?: 'pos' | 'person';
  /** The position, or the person. */
  objectId?: Id | null;
  objectName?: string | null;
  dateFrom?: string;
  dateTo?: string;
}

export interface PayOrgBankAccount {
  id?: Id;
  isPrimary?: number;
  bankTypeId?: Id;
  bankName?: string;
}
