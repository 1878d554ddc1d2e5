import type { ExpenseType } from '@vorund/korvo-exp-model/lib/records/expenseType';
import type { Receipt, ReceiptHead, ReceiptLine } from '@vorund/korvo-exp-model/lib/records/receipt';
import type { Choice } from '@vorund/korvo-util';
import { dayText } from '../../../components/form/period';
import { isSameId } from '../../../helpers/idString';
import { getMoney, sumOf } from '../../../helpers/money';
import { listOf } from '../../../helpers/records';
import { columnsOf, completeEntries, withDefaults } from '../Entries/entries';
import { type Retypable, withoutHidden, withType } from '../Entries/otherType';

type ExpType = Choice<'expType'>;

/** The expense type of a receipt whose lines have one each. */
const COMPOUND = -1;

const typeOf = ({ expTypeId = null, expTypeName = null }: ExpType = {}): ExpType => ({
  expTypeId,
  expTypeName,
});

const isCompound = ({ expTypeId }: ExpType) => isSameId(expTypeId, COMPOUND);

const isOther = (next: ExpType, held: ExpType) =>
  next.expTypeId != null && !isSameId(next.expTypeId, held.expTypeId);

/**
 * A receipt that is not told line by line is one line of its own type. Whoever has chosen one type in place of several lines
 * gets one with the whole amount. The receipt keeps the others until that one is changed, so that they can come back.
 */
export function linesOf({ head = {}, ...receipt }: Receipt): ReceiptLine[] {
  const lines = listOf(receipt.lines);
  if (lines.length > 1) {
    const whole = { ...lines[0], amount: sumOf(lines.map(({ amount }) => amount)) };
    return isCompound(head) ? lines : [withType(whole, typeOf(head))];
  }
  const line: ReceiptLine = { amount: head.amount, ...lines[0] };
  return [line.expTypeId != null || isCompound(head) ? line : { ...line, ...typeOf(head) }];
}

/** With several lines the head shows that, with one or none their type. */
function withLines(receipt: Receipt, lines: ReceiptLine[]): Receipt {
  const type = lines.length > 1 ? { expTypeId: COMPOUND, expTypeName: '(明细)' } : typeOf(lines[0]);
  return { ...receipt, lines, head: { ...receipt.head, ...type } };
}

/**
 * What a service has, as a form takes it: the lines say what it is for, and amounts are numbers, be they sent as texts. A
 * text is what somebody has typed.
 */
export function openedReceipt(receipt: Receipt) {
  const lines = listOf(receipt.lines);
  const told = lines.length > 1 ? lines : linesOf(receipt);
  return withLines(
    receipt,
    told.map((line) => ({ ...line, amount: Number(line.amount ?? 0) })),
  );
}

export const totalOf = (receipt: Receipt) => getMoney(sumOf(linesOf(receipt).map(({ amount }) => amount)));

export const addLine = (receipt: Receipt) => withLines(receipt, [...linesOf(receipt), { amount: 0 }]);

export function updateHead(receipt: Receipt, patch: ReceiptHead): Receipt {
  const updated = { ...receipt, head: { ...receipt.head, ...patch } };
  if (!isOther(patch, receipt.head ?? {}) || listOf(receipt.lines).length > 1) return updated;
  if (isCompound(patch)) return addLine(receipt);
  return { ...updated, lines: [withType(linesOf(receipt)[0], typeOf(patch))] };
}

export function updateLine(receipt: Receipt, place: number, patch: ReceiptLine): Receipt {
  const change = (line: ReceiptLine) =>
    isOther(patch, line) ? withType(line, typeOf(patch)) : { ...line, ...patch };
  return { ...receipt, lines: linesOf(receipt).map((line, at) => (at === place ? change(line) : line)) };
}

export const deleteLine = (receipt: Receipt, place: number) =>
  withLines(
    receipt,
    linesOf(receipt).filter((_, at) => at !== place),
  );

/** A line as its form shows it and the service gets it. */
export const shownLine = (line: ReceiptLine, types: ExpenseType[]): ReceiptLine =>
  withDefaults(line, columnsOf(types, line.expTypeId), 'receipt');

/** What is sent of a receipt that a person has gone through. */
export function completeReceipt(receipt: Receipt, types: ExpenseType[]): Receipt {
  const lines = linesOf(receipt).map((line: ReceiptLine & Retypable) => {
    const columns = columnsOf(types, line.expTypeId);
    const completed = { ...completeEntries(line, columns, 'receipt'), amount: getMoney(line.amount) };
    return 'former' in line ? withoutHidden(completed, columns, 'receipt') : completed;
  });
  const { billingDate } = receipt.head ?? {};
  const whole = {
    ...receipt.head,
    ...(billingDate && { billingDate: dayText(billingDate) }),
    amount: totalOf({ lines }),
  };
  if (lines.length > 1) {
    const head = { ...whole, expTypeId: COMPOUND, expTypeName: '（明细）' };
    return { ...receipt, lines, head };
  }
  const [{ hotelNights, hotelRoomNumber, endTime }] = lines;
  const head = { ...whole, ...typeOf(lines[0]), hotelNights, hotelRoomNumber, endTime };
  return { ...receipt, lines, head };
}
