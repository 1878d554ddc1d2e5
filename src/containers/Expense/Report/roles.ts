import type { ReportRole } from '../../../navigation/params/expense';
import type { DecideContext, ReadContext } from '../../../navigation/params/works';

/** Who looks at a report, by the context that other areas open it with. */
export const ROLES = {
  'self-apply': 'reporter',
  'self-approve': 'approver',
  self: 'approver',
  manage: 'auditor',
} as const satisfies Record<ReadContext | DecideContext, ReportRole>;
