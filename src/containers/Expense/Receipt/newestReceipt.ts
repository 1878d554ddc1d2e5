import { yuan } from '../../../helpers/money';
import { prettyTimestamp } from '../../../helpers/prettyTime';
import { byTime, readUnreported, receiptTitle } from './ownReceipts';

/** What a receipt may have become whose answer was lost. */
export async function newestReceipt() {
  const receipts = await readUnreported();
  const newest = receipts && byTime(receipts).at(-1);
  if (!newest) return receipts && '服务器上还没有您的发票。';
  const { amount, timeInsert } = newest.head ?? {};
  return `服务器上您最近的发票：${receiptTitle(newest)} ${yuan(amount)}（${prettyTimestamp(timeInsert)}）`;
}
