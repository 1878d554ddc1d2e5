import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { Receipt, ReceiptCheck } from '@vorund/korvo-exp-model/lib/records/receipt';
import { answerTo } from '../../../components/ask';
import { readList } from '../../../helpers/read';
import { audit, READ } from '../audit';

/** Whether a receipt may be saved: the service finds nothing odd about it, or the person wants it all the same. */
export async function acceptWarnings({ head }: Receipt) {
  const checks = await readList<ReceiptCheck>({
    action: exp.myReceiptWarningCheck({ receipts: [head] }),
    audit: audit(READ, '警示检查'),
  });
  const warnings = checks?.flatMap((check) => check.warnings ?? []) ?? [];
  if (!checks || warnings.length === 0) return Boolean(checks);
  const save = { text: '保存' };
  const answer = await answerTo('继续保存吗？', warnings.join('\n'), { text: '取消', isDanger: true }, save);
  return answer === save.text;
}
