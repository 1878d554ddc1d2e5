import { v4 as uuid } from 'uuid';
import type { Cell, GridRow, PayRow, PayValue, PayValues } from './records/paySheet';

/** A field for each value, as `<group>_<value>`. */
const cellsOf = (
  groups: (PayValues | null | undefined)[] | null | undefined,
  cellOf: (value: PayValue) => unknown,
) =>
  Object.fromEntries(
    (groups ?? []).flatMap((group) =>
      (group?.dataColumns ?? []).map((value) => [`${group?.name}_${value.name}`, cellOf(value)]),
    ),
  );

const gridCell =
  (empty: string) =>
  ({ values, datatypeName }: PayValue): Cell => ({
    value: values?.[0] || empty,
    datatypeName,
    editing: false,
  });

/** A pay row as the editing grid holds it. */
export const toGridRow = (row: PayRow): GridRow => ({
  ...row,
  key: uuid(),
  org_id: row.orgName,
  elementDatas: row.elementDatas?.map((group) => ({
    ...group,
    dataColumns: group.dataColumns?.map((value) => ({ ...value, key: uuid() })),
  })),
  ...cellsOf(row.elementDatas, gridCell('0')),
  ...cellsOf([row.pay], gridCell('0.00')),
});

export const fillerRows = (count: number): GridRow[] =>
  Array.from({ length: count }, () => ({ key: uuid() }));

export const hasFailed = ({ formulaErr }: PayValue) => formulaErr === '1';
export const failureOf = ({ errMsg }: PayValue) => `#VALUES!${errMsg ?? '公式有误'}`;

const flatCell = (value: PayValue) => (hasFailed(value) ? failureOf(value) : value.values?.[0]);

/** A pay row with its plain values as fields; a failed formula shows its reason. */
export const getPayRow = (row: PayRow): GridRow => ({
  ...row,
  key: uuid(),
  org_id: row.orgName,
  ...cellsOf(row.elementDatas, flatCell),
  ...cellsOf([row.pay], ({ values }) => values?.[0]),
});

export const getPayRows = (rows: PayRow[]) => rows.map(getPayRow);
