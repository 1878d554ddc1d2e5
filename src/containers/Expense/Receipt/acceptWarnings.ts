import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { Receipt, ReceiptCheck } from '@vorund/korvo-exp-model/lib/records/receipt';
import { answerTo } from '../../../components/ask';
import { readList } from '../../../helpers/read';
import { noteScreen } from '../../../navigation/navigation';
import { audit, READ } from '../audit';

/**
 * Whether a receipt may be saved: the service finds nothing odd about it, or the person wants it all the same. Who leaves
 * before that is known has given it up.
 */
export async function acceptWarnings({ head }: Receipt) {
  const isStillHere = noteScreen();
  const checks = await readList<ReceiptCheck>({
    action: exp.myReceiptWarningCheck({ receipts: [head] }),
    audit: audit(READ, '警示检查'),
    busy: '正在保存...',
  });
  if (!checks || !isStillHere()) return false;
  const warnings = checks.flatMap((check) => check.warnings ?? []);
  if (warnings.length === 0) return true;
  const save = { text: '保存' };
  const answer = await answerTo('继续保存吗？', warnings.join('\n'), { text: '取消', isDanger: true }, save);
  return answer === save.text;
}
