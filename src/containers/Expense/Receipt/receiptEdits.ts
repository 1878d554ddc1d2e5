import type { ExpenseType } from '@vorund/korvo-exp-model/lib/records/expenseType';
import type { Receipt, ReceiptHead, ReceiptLine } from '@vorund/korvo-exp-model/lib/records/receipt';
import type { Choice, Id } from '@vorund/korvo-util';
import { idString } from '../../../helpers/idString';
import { getMoney } from '../../../helpers/money';
import { withDefaults } from '../Entries/entries';
import { sumOf } from '../rows';

type ExpType = Choice<'expType'>;

/** The expense type of a receipt whose lines have one each. */
const COMPOUND = -1;

const typeOf = ({ expTypeId = null, expTypeName = null }: ExpType = {}): ExpType => ({
  expTypeId,
  expTypeName,
});

const isOther = (next: ExpType, held: ExpType) =>
  next.expTypeId != null && idString(next.expTypeId) !== idString(held.expTypeId);

/** With several lines the head shows that, with one or none their type. */
function withLines(receipt: Receipt, lines: ReceiptLine[]): Receipt {
  const type = lines.length > 1 ? { expTypeId: COMPOUND, expTypeName: '(明细)' } : typeOf(lines[0]);
  return { ...receipt, lines, head: { ...receipt.head, ...type } };
}

export const totalOf = ({ lines }: Receipt) => getMoney(sumOf((lines ?? []).map(({ amount }) => amount)));

/** Another type for the whole receipt leaves one line of it, with the whole amount. */
export function updateHead(receipt: Receipt, patch: ReceiptHead): Receipt {
  const { head = {}, lines } = receipt;
  if (!isOther(patch, head)) return { ...receipt, head: { ...head, ...patch } };
  if (patch.expTypeId === COMPOUND) return lines && lines.length > 1 ? receipt : addLine(receipt);
  const amount = Number(totalOf(receipt)) > 0 ? totalOf(receipt) : head.amount;
  return { ...receipt, head: { ...head, ...patch }, lines: [{ ...typeOf(patch), amount }] };
}

export function addLine(receipt: Receipt): Receipt {
  const lines = receipt.lines?.length ? receipt.lines : [{ amount: 0 }];
  return withLines(receipt, [...lines, { amount: 0 }]);
}

/** Another type makes a line begin anew, as it asks for other things. */
export function updateLine(receipt: Receipt, place: number, patch: ReceiptLine): Receipt {
  const lines = receipt.lines?.length ? receipt.lines : [{}];
  const change = (line: ReceiptLine) =>
    isOther(patch, line) ? { ...typeOf(patch), amount: 0 } : { ...line, ...patch };
  return { ...receipt, lines: lines.map((line, at) => (at === place ? change(line) : line)) };
}

export const deleteLine = (receipt: Receipt, place: number) =>
  withLines(
    receipt,
    (receipt.lines ?? []).filter((_, at) => at !== place),
  );

export const columnsOf = (types: ExpenseType[], expTypeId?: Id | null) =>
  types.find(({ id }) => idString(id) === idString(expTypeId))?.entryCols;

/** A line as its form shows it and the service gets it. */
export const shownLine = (line: ReceiptLine, types: ExpenseType[]): ReceiptLine =>
  withDefaults(line, columnsOf(types, line.expTypeId), 'receipt');

/** No stay is shorter than a night in one room. */
const counted = ({ hotelNights, hotelRoomNumber, ...line }: ReceiptLine): ReceiptLine => ({
  ...line,
  ...(Number(hotelNights) > 0 && { hotelNights }),
  ...(Number(hotelRoomNumber) > 0 && { hotelRoomNumber }),
});

/** What is sent of a receipt that a person has gone through. */
export function completeReceipt(receipt: Receipt, types: ExpenseType[]): Receipt {
  const lines = (receipt.lines ?? []).map((line) => ({
    ...shownLine(counted(line), types),
    amount: getMoney(line.amount),
  }));
  const amount = totalOf({ lines });
  if (lines.length > 1) {
    const head = { ...receipt.head, amount, expTypeId: COMPOUND, expTypeName: '（明细）' };
    return { ...receipt, lines, head };
  }
  const [{ hotelNights, hotelRoomNumber, endTime } = {} as ReceiptLine] = lines;
  const head = { ...receipt.head, ...typeOf(lines[0]), amount, hotelNights, hotelRoomNumber, endTime };
  return { ...receipt, lines, head };
}
