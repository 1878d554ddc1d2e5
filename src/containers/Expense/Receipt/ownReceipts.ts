import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { Receipt } from '@vorund/korvo-exp-model/lib/records/receipt';
import { getPastDateAlias, getToday, lastDay } from '../../../helpers/dates';
import { readList } from '../../../helpers/read';
import { orderBy } from '../../../helpers/records';
import { audit, READ } from '../audit';

export interface OwnReceipt extends Receipt {
  /** It belongs to a report already. */
  isReported?: boolean;
}

/** A day above its receipts. */
type DayOrReceipt = string | OwnReceipt;

/** What lists look back on. */
export const lastHalfYear = () => ({
  dateFrom: getToday().subtract(180, 'day').format('YYYY-MM-DD'),
  dateTo: lastDay(),
});

export const readUnreported = () =>
  readList<Receipt>({ action: exp.myReceiptNotReportedListGet(), audit: audit(READ, '未报销发票列表获取') });

/** All that wait for a report, and those of the last half year that have one. The newest first. */
export async function readOwnReceipts(): Promise<OwnReceipt[] | undefined> {
  const unreported = await readUnreported();
  const reported =
    unreported &&
    (await readList<Receipt>({
      action: exp.myReceiptReportedListGet(lastHalfYear()),
      audit: audit(READ, '已报销发票列表', '获取半年内已报销发票列表'),
    }));
  return (
    reported && byTime([...unreported, ...reported.map((one) => ({ ...one, isReported: true }))]).reverse()
  );
}

const timeOf = ({ head }: Receipt) => head?.timeInsert ?? '';

export const byTime = <R extends Receipt>(receipts: R[]): R[] =>
  orderBy(
    receipts.map((receipt) => ({ receipt, time: timeOf(receipt) })),
    'time',
  ).map(({ receipt }) => receipt);

export const dayOf = (receipt: Receipt) => getPastDateAlias(receipt.head?.timeInsert);

/** Puts each day after its receipts, for a list that begins at the bottom. */
export function withDays(receipts: OwnReceipt[]): DayOrReceipt[] {
  const days = receipts.map(dayOf);
  return receipts.flatMap((receipt, place) =>
    days[place + 1] === days[place] ? [receipt] : [receipt, days[place]],
  );
}

/** What a receipt is for: its type, or that of its first line. */
export function receiptTitle({ head, lines }: Receipt) {
  if (head?.expTypeName) return head.expTypeName;
  return lines?.length ? `${lines[0].expTypeName ?? ''}，...` : '(明细)';
}
