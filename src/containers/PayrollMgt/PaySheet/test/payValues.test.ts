import type { PayElement, PayRow } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { expect, test } from 'vitest';
import { inOrder, shownRows } from '../payRows';
import { isTyped, shownValue, valueIn, valueText, withValue } from '../payValues';

test.each([
  ['currency', '7.5', '7.50'],
  ['currency', '1,234,567.8', '1234567.80'],
  // Another value, typed behind the one that stood there.
  ['currency', '234.00300', undefined],
  ['currency', '-300', '-300.00'],
  ['currency', '12元', undefined],
  ['currency', '1,2', undefined],
  ['currency', '-', undefined],
  ['currency', '', '0.00'],
  ['currency', '.', undefined],
  ['numeric', '1e3', undefined],
  ['numeric', '1.05', '1.05'],
  ['numeric', '0.075', undefined],
  ['int', '3', '3.00'],
  ['int', '3.5', undefined],
  ['dateTime', '2024/7/31', '2024-07-31'],
  ['dateTime', '2024年2月29日', '2024-02-29'],
  ['dateTime', '2024-02-30', undefined],
  ['dateTime', '2024-13-01', undefined],
  ['dateTime', '明天', undefined],
  ['dateTime', '', ''],
])('as %s, "%s" is kept as %s', (datatypeName, typed, kept) => {
  expect(valueIn({ datatypeName }, typed)).toBe(kept);
});

test.each([
  [{ datatypeName: 'dateTime' }, '2020-07-31', '2020/07/31'],
  [{ datatypeName: 'currency' }, 12345.6, '12,345.60'],
  [{ datatypeName: 'int' }, '3.00', '3'],
  [{ datatypeName: 'bool' }, '1', ''],
  [{ datatypeName: 'currency', name: 'pay_value' }, '80', '¥ 80.00'],
  [{ datatypeName: 'currency', name: 'pay_value' }, undefined, ''],
])('%o shows %s as "%s"', (column, value, text) => expect(valueText(column, value)).toBe(text));

const column = {
  id: 11,
  name: 'base',
  nameConcept: '基本工资',
  tableName: 'ern_salary',
  datatypeName: 'currency',
};
const element: PayElement = {
  id: 1,
  name: '月薪',
  code: 'ern_salary',
  tableName: 'ern_salary',
  columns: [column],
};
const withFormula = (formulaText: string) => ({ ...element, pipes: [{ formulaText }] });

test.each([
  ['nothing pays or computes it', true, [], element],
  ['the whole element was advanced', false, [{ earnEid: 1 }], element],
  ['it was advanced itself', false, [{ earnEid: 1, varColId: 11 }], element],
  ['a sister column was advanced', true, [{ earnEid: 1, varColId: 12 }], element],
  ['a formula assigns it', false, [], withFormula('[基本工资]=1;')],
  ['a formula assigns it by its full name', false, [], withFormula('[奖金]=2;[月薪.基本工资]=1;')],
  ['a formula only reads it', true, [], withFormula('[奖金]=[基本工资]*2;')],
])('where %s, typing a value is %s', (_, isOffered, advances, of) => {
  expect(isTyped(advances, of, column)).toBe(isOffered);
});

test.each([
  { tableName: 'ded_tax' },
  { entryDisabled: 1 },
  // Nobody would see what is there.
  { datatypeName: 'text' },
])('a column with %o is never typed', (differing) => {
  expect(isTyped([], element, { ...column, ...differing })).toBe(false);
});

test('a value goes into its place, which is made where the row has none', () => {
  const other = { name: 'ern_bonus', dataColumns: [{ name: 'pay_value', values: ['1'] }] };
  const row: PayRow = { enoId: 1, elementDatas: [other] };
  const once = withValue(row, element, column, '5.00');
  const twice = withValue(once, element, column, '6.00');
  const kept = { name: 'ern_salary', dataColumns: [{ name: 'base', values: ['6.00'] }] };
  expect(twice.elementDatas).toEqual([other, kept]);
  expect(twice.elementDatas?.[0]).toBe(other);
  expect(row.elementDatas).toEqual([other]);
});

test('where a formula has failed, nobody reads an amount', () => {
  const failed = { name: 'base', values: ['0.00'], formulaErr: '1', errMsg: '除数为0' };
  const row = { elementDatas: [{ name: 'ern_salary', dataColumns: [failed] }] };
  expect(shownValue(row, element, column)).toContain('除数为0');
});

test('rows that say the same stay the same objects, and what cannot be compared comes last', () => {
  const pay = (amount: string) => ({ name: 'pay', dataColumns: [{ name: 'gross_earn', values: [amount] }] });
  const rows = [
    { enoId: 1, pay: pay('30') },
    { enoId: 2, pay: pay('?') },
    { enoId: 3, pay: pay('4') },
  ];
  const before = shownRows(rows);
  const now = shownRows([structuredClone(rows[0]), rows[1], { ...rows[2], pay: pay('5') }], before);
  expect(now.map((row, place) => row === before[place])).toEqual([true, true, false]);
  expect(inOrder(now, 'grossEarn').map(({ enoId }) => enoId)).toEqual([3, 1, 2]);
});
