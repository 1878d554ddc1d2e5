import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { Id } from '@vorund/korvo-util';
import { ask } from '../../../components/ask';
import { showSuccess } from '../../../components/toast';
import { perform } from '../../../helpers/perform';
import { readRecord } from '../../../helpers/read';
import { navigation, noteScreen } from '../../../navigation/navigation';
import { audit, DELETE, READ } from '../audit';

const remove = (receiptId: Id) =>
  perform({
    action: exp.myReceiptDelete({ receiptId }),
    audit: audit(DELETE, '删除发票', `删除发票id ${receiptId} 的发票`),
    busy: '正在删除...',
  });

/** Told as done only when all are gone: else the failure of one would be out of sight at once. */
async function removeAll(receiptIds: Id[]) {
  const removed = await Promise.all(receiptIds.map(remove));
  if (removed.every(Boolean)) showSuccess('已删除');
}

export const askToRemove = (receiptIds: Id[]) =>
  ask(
    '确定删除吗？',
    undefined,
    { text: '放弃' },
    { text: '删除', isDanger: true, does: () => void removeAll(receiptIds) },
  );

/** A receipt that belongs to a report can only be read. */
export async function showReceipt(receiptId?: Id) {
  const isStillHere = noteScreen();
  const receipt = await readRecord({
    action: exp.myReceiptDetailGet({ receiptId }),
    audit: audit(READ, '获取发票详情', `获取我的发票id ${receiptId} 的发票详情`),
    busy: '请稍候',
  });
  if (receipt && isStillHere()) navigation.navigate('ReceiptDetail', { receipt });
}
