import type { ExpenseType } from '@vorund/korvo-exp-model/lib/records/expenseType';
import type { Receipt, ReceiptHead, ReceiptLine } from '@vorund/korvo-exp-model/lib/records/receipt';
import type { Choice } from '@vorund/korvo-util';
import { dayText } from '../../../components/form/period';
import { idString, isSameId } from '../../../helpers/idString';
import { getMoney, sumOf } from '../../../helpers/money';
import { listOf } from '../../../helpers/records';
import { columnsOf, completeEntries, withDefaults } from '../Entries/entries';
import { type Retypable, withoutHidden, withType } from '../Entries/otherType';

type ExpType = Choice<'expType'>;

interface HeldReceipt extends Receipt {
  /** The lines that one type for the whole has replaced, for whoever goes back to them. They are not sent. */
  split?: ReceiptLine[];
}

/** The expense type of a receipt whose lines have one each. */
const COMPOUND = -1;

const typeOf = ({ expTypeId = null, expTypeName = null }: ExpType = {}): ExpType => ({
  expTypeId,
  expTypeName,
});

const isOther = (next: ExpType, held: ExpType) =>
  next.expTypeId != null && !isSameId(next.expTypeId, held.expTypeId);

/** A receipt that is not told line by line is one line of its own type. */
export function linesOf({ head = {}, ...receipt }: Receipt): ReceiptLine[] {
  const lines = listOf(receipt.lines);
  if (lines.length > 1) return lines;
  const line: ReceiptLine = { amount: head.amount, ...lines[0] };
  const isTyped = line.expTypeId != null || idString(head.expTypeId) === String(COMPOUND);
  return [isTyped ? line : { ...line, ...typeOf(head) }];
}

/** With several lines the head shows that, with one or none their type. */
function withLines(receipt: HeldReceipt, lines: ReceiptLine[]): Receipt {
  const type = lines.length > 1 ? { expTypeId: COMPOUND, expTypeName: '(明细)' } : typeOf(lines[0]);
  return { ...receipt, lines, head: { ...receipt.head, ...type } };
}

/**
 * What a service has, as a form takes it: the lines say what it is for, and amounts are numbers, be they sent as texts. A
 * text is what somebody has typed.
 */
export const openedReceipt = (receipt: Receipt) =>
  withLines(
    receipt,
    linesOf(receipt).map((line) => ({ ...line, amount: Number(line.amount ?? 0) })),
  );

export const totalOf = (receipt: Receipt) => getMoney(sumOf(linesOf(receipt).map(({ amount }) => amount)));

export const addLine = (receipt: Receipt) => withLines(receipt, [...linesOf(receipt), { amount: 0 }]);

/** Another type for the whole receipt leaves one line of it, with the whole amount. */
export function updateHead(receipt: HeldReceipt, patch: ReceiptHead): HeldReceipt {
  const { head = {}, split } = receipt;
  if (!isOther(patch, head)) return { ...receipt, head: { ...head, ...patch } };
  const lines = linesOf(receipt);
  const isSplit = lines.length > 1;
  if (patch.expTypeId === COMPOUND) {
    if (isSplit) return receipt;
    // Another amount has been entered since: the former lines don't add up to it.
    const former = split && totalOf({ lines: split }) === totalOf(receipt) ? split : undefined;
    return withLines({ ...receipt, split: undefined }, former ?? [...lines, { amount: 0 }]);
  }
  const whole = isSplit ? { ...lines[0], amount: Number(totalOf(receipt)) } : lines[0];
  return {
    ...receipt,
    head: { ...head, ...patch },
    lines: [withType(whole, typeOf(patch))],
    split: isSplit ? lines : split,
  };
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
export function completeReceipt({ split, ...receipt }: HeldReceipt, types: ExpenseType[]): Receipt {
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
