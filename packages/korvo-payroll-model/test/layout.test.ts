/*
 * Follows a pay sheet's layout from its stored JSON to grid columns and back. Reading opens the
 * grouping element, matching fills the groups from the elements' variables and formulas, and
 * writing strips what only the grid uses. The last test turns a pay row into flat cells. The
 * constants below are shared by the tests, so a change to one of them shifts several expectations.
 */
import { expect, test } from 'vitest';
import { getWidthWithTitle, visibleVariables } from '../lib/layout';
import {
  filterPcDisplayStyle,
  getPayRow,
  handleColumnsToPcDisplayStyle,
  matchColumns,
  matchingColumns,
  stylePcDisplayFormat,
} from '../lib/payUtil';
import type { Column, PayElement } from '../lib/records/paySheet';
import { getElementIdList, handlePcDisplayStyle } from '../lib/salaryPlanHelpers';

const name: Column = { isElement: 0, title: '姓名', dataIndex: 'name' };
/**
 * `more` comes last and so overrides the defaults, which describe a visible variable with id 1.
 */
const variable = (variableName: string, nameConcept: string, more = {}) => ({
  id: 1,
  name: variableName,
  nameConcept,
  operation: 2,
  ...more,
});

/**
 * The amount stands first here, but is expected last in the layouts. `hidden` has id 0 and
 * operation 1 and so never shows; `extra` bars entry by hand; the formulas name one column plainly
 * and one with the element's name and stray blanks.
 */
const wages: PayElement = {
  id: 5,
  name: '薪资',
  tableName: 'wage',
  columns: [
    variable('pay_value', '金额'),
    variable('base', '基本工资', { id: 11 }),
    variable('bonus', '奖金', { id: 12 }),
    variable('extra', '津贴', { id: 13, entryDisabled: 1 }),
    variable('hidden', '备注', { id: 0, operation: 1 }),
  ],
  pipes: [{ formulaText: '[基本工资]=a; [薪资.奖金] =b' }],
};
const tax: PayElement = {
  id: 6,
  name: '个税',
  tableName: 'ded_tax',
  columns: [variable('pay_value', '个税', { tableName: 'ded_tax' })],
};
/**
 * 'gone' names no variable of `wages`, so it has to drop out once the group is matched.
 */
const wageGroup: Column = { isElement: 1, elementId: 5, children: [{ name: 'gone' }, { name: 'pay_value' }] };
const totals: Column = {
  isElement: 1,
  elementId: 9,
  title: '应付实发',
  children: [{ title: '应付' }, { title: '应扣' }, { title: '实发' }],
};

// The width is 58 plus 14 for each character: 实发 gives 58 + 2 * 14 = 86, and 基本工资 gives 114. A
// missing title counts as empty.
test.each([
  ['', 58],
  ['税', 72],
  ['实发', 86],
  ['基本工资', 114],
  [undefined, 58],
])('a column titled %s is %i wide', (title, width) => {
  expect(getWidthWithTitle(title)).toBe(width);
});

test('variables are visible by their operation, and their own from the first id on', () => {
  const columns = [
    { id: 0, operation: 1 },
    { id: 5, operation: 1 },
    { id: 0, operation: 3 },
    { id: 5, operation: 4 },
  ];
  // The second column shows because its id is above 0, the third by operation 3 despite id 0.
  // Operation 4 hides the last one even with id 5.
  expect(visibleVariables({ id: 1, columns })).toEqual([columns[1], columns[2]]);
  expect(visibleVariables({ id: 1, columns: null })).toEqual([]);
});

test('a stored layout is read with the grouping element opened', () => {
  // The element with id 2 only wraps others: its children take its place in the row, in their
  // order.
  const grouping = { isElement: 1, elementId: 2, children: [wageGroup, totals] };
  expect(stylePcDisplayFormat(JSON.stringify([name, grouping, name]))).toEqual([
    name,
    wageGroup,
    totals,
    name,
  ]);
  // '{}' and 'null' are valid JSON but no list, and give an empty layout as well. Only text that
  // cannot be parsed throws.
  for (const nothing of [undefined, null, '', '[]', '{}', 'null'])
    expect(stylePcDisplayFormat(nothing)).toEqual([]);
  expect(() => stylePcDisplayFormat('no json')).toThrow();
});

test('a grid gets its own columns around a layout, and loses them when the layout is written', () => {
  const group = { ...wageGroup, children: [{ dataIndex: 'base' }, { dataIndex: '' }] };
  const columns = handlePcDisplayStyle(JSON.stringify([name, group]));
  expect(columns.map(({ dataIndex, width }) => [dataIndex, width])).toEqual([
    ['index', 40],
    ['name', undefined],
    [undefined, undefined],
    ['last', 31],
    ['space', undefined],
  ]);
  // The first and the last column are cut off before the groups are picked. Of the five columns,
  // the group lies inside; in the slice of two on the next check it is itself the last one and is
  // lost.
  expect(getElementIdList(columns)).toEqual([5]);
  expect(getElementIdList(columns.slice(1, 3))).toEqual([]);
  expect(JSON.parse(filterPcDisplayStyle(columns))).toEqual([
    name,
    { ...group, status: 0, children: [{ dataIndex: 'base' }] },
  ]);
  const again = handlePcDisplayStyle(JSON.stringify(columns));
  expect(again.map(({ dataIndex }) => dataIndex).slice(3)).toEqual(['last', 'space', 'last', 'space']);
  expect(handlePcDisplayStyle('[]')).toEqual([]);
});

test('a layout is written with positions and without what only a grid needs', () => {
  // `projectInfo`, `sub_index` and the null formula must all be gone from the written text, as
  // must the group's `columns`, `pipes` and null title.
  const drawn = { dataIndex: 'base', projectInfo: {}, sub_index: 4, formulaText: null as never };
  const group = { ...wageGroup, columns: [], pipes: [], title: null as never };
  const columns = [
    { dataIndex: 'index' },
    name,
    { ...group, children: [{ dataIndex: '' }, drawn, { dataIndex: 'bonus' }] },
    { ...totals, children: [{ dataIndex: '' }] },
  ];
  // Positions count from 1 after the grid's empty child is dropped, so 'base' gets 1 although it
  // stood second. The totals group is written unchanged, even with an empty child.
  expect(JSON.parse(handleColumnsToPcDisplayStyle(columns))).toEqual([
    name,
    {
      isElement: 1,
      elementId: 5,
      status: 0,
      children: [
        { dataIndex: 'base', subIndex: 1 },
        { dataIndex: 'bonus', subIndex: 2 },
      ],
    },
    { ...totals, children: [{ dataIndex: '' }] },
  ]);
});

const entries = (group: Column | undefined) =>
  group?.children?.map(({ dataIndex, editable, formulaText }) => [dataIndex, editable, formulaText]);

test('the set-up lists the visible columns of every element, its amount last', () => {
  // `adviceHide` is set only in the layout and must survive the merge with the element. Element 7
  // is not among the elements passed in, so its group disappears.
  const taxGroup = { isElement: 1, elementId: 6, children: [], adviceHide: 1 };
  const unknown = { isElement: 1, elementId: 7 };
  const columns = matchColumns([name, wageGroup, unknown, taxGroup, totals], [wages, tax]);
  expect(columns.map(({ title }) => title)).toEqual(['姓名', '薪资', '个税', '应付实发']);
  // Here only the plain key 基本工资 counts as computed. The formula under 薪资.奖金 and the bar on
  // `extra` leave both columns editable, unlike in the grid test below.
  expect(entries(columns[1])).toEqual([
    ['wage_base', false, '[基本工资]=a'],
    ['wage_bonus', true, ''],
    ['wage_extra', true, ''],
    ['wage_pay_value', true, ''],
  ]);
  expect(columns[2]).toMatchObject({ adviceHide: 1, key: 'ded_tax', status: 0 });
  expect(entries(columns[2])).toEqual([['ded_tax_pay_value', false, '']]);
  expect(columns[3]).toEqual({ ...totals, editable: false });
});

test('a grid also honours keys with the element, barred entry and paid advances', () => {
  // The stored layout does not mention `tax`, yet its group is expected, placed ahead of the
  // totals.
  const sheet = {
    paySheet: { stylePcDisplay: JSON.stringify([name, wageGroup, totals]) },
    showElements: [wages, tax],
  };
  const [, wageColumns, taxColumns, sums] = matchingColumns(sheet);
  // 奖金 is now found under its prefixed key, and its formula is kept as written, blanks included.
  expect(entries(wageColumns)).toEqual([
    ['wage_base', false, '[基本工资]=a'],
    ['wage_bonus', false, ' [薪资.奖金] =b'],
    ['wage_extra', false, ''],
    ['wage_pay_value', true, ''],
  ]);
  expect(entries(taxColumns)).toEqual([['ded_tax_pay_value', false, '']]);
  expect(sums).toMatchObject({ title: '应发实发', tableName: 'pay' });
  expect(sums.children?.map(({ title, dataIndex }) => [title, dataIndex])).toEqual([
    ['应发', 'pay_gross_earn'],
    ['应扣', 'pay_deduction'],
    ['实发', 'pay_net_pay'],
    ['已支付', 'status'],
  ]);

  // Gives the mark of the wage group, the marks of its variables, and the titles that follow the
  // three totals.
  const titlesWith = (advance: object) => {
    const columns = matchingColumns({ ...sheet, paidPayAdvances: [advance] });
    const [, { isPayAdvanceElement, children }, , { children: last }] = columns;
    return [
      isPayAdvanceElement,
      children?.map(({ isPayAdvanceElementVar }) => isPayAdvanceElementVar),
      last?.map(({ title }) => title).slice(3),
    ];
  };
  const withAmounts = ['已发放额', '发放余额', '已支付'];
  // An advance without `varColId` marks the whole group and none of its variables. With 12 only
  // the bonus, second in the group, is marked. Element 8 is not on the sheet, so the two amount
  // columns are left out.
  expect(titlesWith({ earnEid: 5 })).toEqual([1, [0, 0, 0, 0], withAmounts]);
  expect(titlesWith({ earnEid: 5, varColId: 12 })).toEqual([0, [0, 1, 0, 0], withAmounts]);
  expect(titlesWith({ earnEid: 8 })).toEqual([0, [0, 0, 0, 0], ['已支付']]);
});

test('a flat pay row shows its values, and why a formula failed', () => {
  const row = {
    enoId: 1,
    orgName: '财务部',
    elementDatas: [
      {
        name: 'wage',
        dataColumns: [
          { name: 'base', values: ['5000'] },
          { name: 'bonus', values: ['1'], formulaErr: '1', errMsg: '除数为零' },
          { name: 'extra', formulaErr: '1' },
          { name: 'none', values: [] },
        ],
      },
    ],
    pay: { name: 'pay', dataColumns: [{ name: 'net_pay', values: ['4000'] }] },
  };
  const flat = getPayRow(row);
  // `toEqual` treats an undefined property like a missing one, so `wage_none` only shows that an
  // empty list of values yields no text.
  expect(flat).toEqual({
    ...row,
    key: expect.any(String),
    org_id: '财务部',
    wage_base: '5000',
    wage_bonus: '#VALUES!除数为零',
    wage_extra: '#VALUES!公式有误',
    wage_none: undefined,
    pay_net_pay: '4000',
  });
  // Each call makes a new key, even for the same row, so a key cannot be used to find a row again
  // after converting it anew.
  expect(getPayRow(row).key).not.toBe(flat.key);
  expect(getPayRow({ enoId: 2 })).toMatchObject({ enoId: 2 });
});
