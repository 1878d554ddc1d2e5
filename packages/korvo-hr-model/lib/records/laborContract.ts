import type { Id } from '@vorund/korvo-util';

export interface LaborContract {
  id?: Id;
  contractNo?: string;
  dateSigned?: string;
  /** Set on a contract that is no longer in force. */
  invalidDate?: string;
}

/** All that people read of a contract of their own. */
export interface LaborContractDetail extends LaborContract {
  statusName?: string;
  fullname?: string;
  idTypeName?: string;
  idno?: string;
  instance?: { employOrgName?: string };
  limitTypeName?: string;
  monthes?: number;
  contractSalary?: number;
  probationMonthes?: number;
  probationStart?: string;
  probationEnd?: string;
  probationSalary?: number;
  works?: string;
  workRegionName?: string;
  orgName?: string;
  jobName?: string;
  posName?: string;
  gradeName?: string;
  /** JSON: what the pay is made of. */
  salary?: string;
  dateStart?: string;
  dateEnd?: string;
  agreedEffectiveDate?: string;
  /** The last change of the contract's state. */
  flow?: { reasonName?: string; comment?: string };
}
