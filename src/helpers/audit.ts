import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { run } from './store';

/** What the company keeps of who did what. */
export interface AuditRecord {
  uiId?: string | null;
  /**
   * 1 read, 2 add, 3 update, 4 repay, 5 withdraw, 6 delete, 7 close, 14 copy to a draft, 15 submit, 61 freeze,
   * 62 unfreeze, 63 set paid, 64 approve, 65 deny, 66 approve and forward, 92 upload a receipt.
   */
  uiOperationId?: number;
  scId?: string | null;
  methodName: string;
  content: string;
}

/** Written beside the operation that it tells of; nobody waits for it. */
export const writeAudit = ({
  uiId = null,
  uiOperationId = 1,
  scId = null,
  methodName,
  content,
}: AuditRecord) => void run(basic.auditLogSaveLog({ uiId, uiOperationId, scId, methodName, content }));
