import { yuan } from '../../../helpers/money';
import { readDrafts } from '../submitReport';

/** What a new report may have become whose answer was lost. */
export async function newestDraft() {
  const drafts = await readDrafts();
  const told = drafts?.map(({ head }) => `${head?.purpose} ${yuan(head?.grossAmount)}`);
  return told && (told.length > 0 ? `服务器上您的报销单草稿：\n${told.join('\n')}` : '服务器上还没有草稿。');
}
