import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import { type EffectAction, type Envelope, type Json, succeeded } from '@vorund/korvo-util';
import { hideToast, showBusy, showErrorToast, showSuccess } from '../components/toast';
import { run } from './store';

/** What the company keeps of who did what. */
interface AuditRecord {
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
}: AuditRecord) =>
  void run(
    basic.auditLogSaveLog({
      ...{ uiId, uiOperationId, scId, methodName, content },
    }),
  );

export interface Performance<D = Json> {
  action: EffectAction<D>;
  audit?: AuditRecord;
  /** Shown while the service works. */
  busy?: string;
  /** Shown when it has done so. */
  done?: string;
}

/** What nearly every button does. Gives the answer, or nothing after a failure, which the person has then read. */
export async function perform<D = Json>({
  action,
  audit,
  busy,
  done,
}: Performance<D>): Promise<Envelope<D> | undefined> {
  if (audit) writeAudit(audit);
  const key = busy === undefined ? undefined : showBusy(busy);
  const answer = await run(action);
  hideToast(key);
  if (!succeeded(answer)) return void showErrorToast(answer);
  if (done) showSuccess(done);
  return answer;
}
