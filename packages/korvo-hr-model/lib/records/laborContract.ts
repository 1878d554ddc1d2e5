import type { Id } from '@vorund/korvo-util';

export interface LaborContract {
  id?: Id;
  contractNo?: string;
  dateSigned?: string;
  /** Set on a contract that is no longer in force. */
  invalidDate?: string;
}
