import type { PayRow } from '@vorund/korvo-payroll-model/lib/records/paySheet';

/** An employee of a period, with the two amounts that the list shows. */
export interface ShownRow extends PayRow {
  key: string;
  grossEarn: number;
  netPay: number;
}

function totalOf({ pay }: PayRow, name: string) {
  const values = pay?.dataColumns?.find((column) => column.name === name)?.values;
  return Array.isArray(values) ? Number(values[0]) : 0;
}

export const shownRow = (row: PayRow, place: number): ShownRow => ({
  ...row,
  key: String(place),
  grossEarn: totalOf(row, 'gross_earn'),
  netPay: totalOf(row, 'net_pay'),
});
