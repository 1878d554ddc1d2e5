import type { ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import type { EffectAction } from '@vorund/korvo-util';
import { yuan } from '../../../helpers/money';
import { readRecord } from '../../../helpers/read';
import { keptRows } from '../keptRows';

/** What a report has by now, where the answer to a new line was lost. */
export async function newestLines(reading: EffectAction<Pick<ExpenseReport, 'lines'> | null>) {
  const report = await readRecord(reading);
  const lines = keptRows(report?.lines).map(({ detail }) => `${detail?.name} ${yuan(detail?.grossAmount)}`);
  return report && (lines.length > 0 ? `报销单现有明细：\n${lines.join('\n')}` : '报销单还没有明细。');
}
