import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { Receipt } from '@vorund/korvo-exp-model/lib/records/receipt';
import type { Id } from '@vorund/korvo-util';
import { idString } from '../../../helpers/idString';
import { readList } from '../../../helpers/read';
import { ADD, audit, DELETE, READ } from '../audit';
import { keptRows } from '../keptRows';
import { updateDraft } from './draftChanges';
import { heldDraft } from './heldDraft';

export const readDraftReceipts = async () => {
  const draft = await heldDraft().readAgain();
  return draft && keptRows(draft.data?.receipts);
};

/** Receipts that the open draft doesn't have yet. */
export async function readCandidates() {
  const [inDraft, unreported] = await Promise.all([
    readDraftReceipts(),
    readList<Receipt>({
      action: exp.myReceiptNotReportedListGet({ context: 'self' }),
      audit: audit(READ, '未报销发票列表获取'),
    }),
  ]);
  const taken = new Set(inDraft?.map(({ head }) => idString(head?.id)));
  return inDraft && unreported?.filter(({ head }) => head?.id !== undefined && !taken.has(idString(head.id)));
}

export const putReceipts = (receiptIds: Id[]) =>
  updateDraft({
    action: exp.expReportDraftReceiptsPutIntoReportDraft({ receiptIds }),
    audit: audit(ADD, '添加报销单草稿发票', `添加报销单草稿发票 ${receiptIds.join(',')}`),
    busy: '正在放入报销单...',
  });

export const takeOut = (uid?: string) =>
  updateDraft({
    action: exp.expReportDraftReceiptDelete({ receiptId: uid }),
    audit: audit(DELETE, '删除报销单草稿发票', `删除发票id ${uid}的报销单草稿发票`),
    busy: '正在删除...',
    done: '已删除',
  });
