import type { PayRow } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { listOf } from '../../../helpers/records';

/** What the list shows of an employee of a period. */
export interface ShownRow extends Pick<PayRow, 'enoId' | 'pno' | 'name' | 'orgName' | 'payAmountDone'> {
  key: string;
  grossEarn: number;
  netPay: number;
}

export function totalOf({ pay }: PayRow, name: string) {
  const values = listOf(pay?.dataColumns).find((column) => column.name === name)?.values;
  return Array.isArray(values) ? Number(values[0]) : 0;
}

/** Rows that say what they said before stay the same objects, so that only a changed one is drawn again. */
export function shownRows(rows: PayRow[], before: ShownRow[] = []): ShownRow[] {
  const known = new Map(before.map((row) => [row.key, row]));
  return rows.map((row) => {
    const { enoId, pno, name, orgName, payAmountDone } = row;
    const shown: ShownRow = {
      key: String(enoId),
      enoId,
      pno,
      name,
      orgName,
      payAmountDone,
      grossEarn: totalOf(row, 'gross_earn'),
      netPay: totalOf(row, 'net_pay'),
    };
    const former = known.get(shown.key);
    const isSame =
      former &&
      Object.entries(shown).every(([key, value]) => Object.is(former[key as keyof ShownRow], value));
    return isSame ? former : shown;
  });
}

/** What lacks the value, or has none that is a number where the others have, comes last. */
export function inOrder(rows: ShownRow[], order: keyof ShownRow): ShownRow[] {
  const lacks = (value: unknown) => value == null || Number.isNaN(value);
  return [...rows].sort((a, b) => {
    const [left, right] = [a[order], b[order]];
    if (lacks(left) || lacks(right)) return Number(lacks(left)) - Number(lacks(right));
    if (left === right) return 0;
    return (left as string) < (right as string) ? -1 : 1;
  });
}
