import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import { readList } from '../../../helpers/read';
import { yuan } from '../rows';

/** What a new report may have become whose answer was lost. */
export async function newestDraft() {
  const drafts = await readList<ExpenseReport>(exp.myExpReportDraftListGet());
  const told = drafts?.map(({ head }) => `${head?.purpose} ${yuan(head?.grossAmount)}`);
  return told && (told.length > 0 ? `服务器上您的报销单草稿：\n${told.join('\n')}` : '服务器上还没有草稿。');
}
