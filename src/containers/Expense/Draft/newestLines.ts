import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import { yuan } from '../../../helpers/money';
import { readRecord } from '../../../helpers/read';
import { keptRows } from '../keptRows';

/** What the open draft has by now, where the answer to a new line was lost. */
export async function newestLines() {
  const draft = await readRecord(exp.expReportDraftGet());
  const lines = keptRows(draft?.lines).map(({ detail }) => `${detail?.name} ${yuan(detail?.grossAmount)}`);
  return draft && (lines.length > 0 ? `报销单现有明细：\n${lines.join('\n')}` : '报销单还没有明细。');
}
