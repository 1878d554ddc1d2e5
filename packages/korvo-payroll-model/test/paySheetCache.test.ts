/*
 * Exercises the editing cache of a pay sheet in a store whose effects are answered by a fake
 * service. The cache holds the layout twice, `pcDisplayStyle` for the grid and
 * `serverDisplayStyle` without the children that only the grid shows, and a reducer has to change
 * both alike. Pay rows are followed from the service's answer through cells and edits to removal.
 * The last tests tie the two sides together: what the service answers decides what happens to the
 * layout.
 */
import { createActions, createStore, type Json } from '@vorund/korvo-util';
import { beforeEach, expect, test } from 'vitest';
import { fakeService } from '../../test/fakeService';
import { paySheetCache } from '../lib/paySheetCache';
import type { Column } from '../lib/records/paySheet';

const service = fakeService();
const actions = createActions({ paySheetCache });

let store: ReturnType<typeof createStore>;
beforeEach(() => {
  store = createStore([paySheetCache]);
});
const grid = () => store.getState().paySheetCache;
/**
 * Reaches a reducer by its name as text, so a misspelt name is not caught by the type check.
 */
const put = (reducer: string, payload?: Json) =>
  store.dispatch({ type: `paySheetCache/${reducer}`, payload });

/**
 * The title repeats `dataIndex`, which makes a drawn layout readable by either. `id` is what
 * `colId` is matched with in the cases below.
 */
const child = (dataIndex: string, id?: number): Column => ({ id, dataIndex, title: dataIndex });
const group = (elementId: number, ...children: Column[]): Column => ({
  isElement: 1,
  elementId,
  title: `e${elementId}`,
  children,
});
const fixed: Column = { isElement: 0, title: '姓名', dataIndex: 'name' };
const totals = group(9, child('pay_net_pay'));

/** A layout of four columns. Only the grid shows the last child of element 5. */
function openLayout() {
  // The two layouts differ in a single child, the one with the empty `dataIndex` at the end of
  // element 5.
  const ofFive = [child('a', 1), child('b', 2), child('c', 3)];
  put('updateState', {
    pcDisplayStyle: [fixed, group(5, ...ofFive, child('')), group(6, child('d', 4)), totals],
    serverDisplayStyle: [fixed, group(5, ...ofFive), group(6, child('d', 4)), totals],
  });
}

/** `name e5(a b c ) e6(d) e9(pay_net_pay)` */
const drawn = (columns: Column[], by: 'title' | 'dataIndex' = 'title') =>
  columns
    .map(
      ({ title, children }) =>
        title + (children ? `(${children.map((column) => column[by]).join(' ')})` : ''),
    )
    .join(' ');

/**
 * `nameConcept` becomes the title of an added column. `returnData` stands for the service's
 * answer; when it is null, nothing is added.
 */
const col = { nameConcept: '新', datatypeName: 'int' };
const returnData = { name: 'new' };
// `index` counts columns, or a group's children when `elementCol` and `projectCol` name one; moves
// past either end change nothing. A new variable goes behind the one at `index` but stays ahead of
// the group's last: with a b c, index 0 gives a 新 b c, while 2 and 3 both give a b 新 c. Added
// elements, and the variables inside them, come out in reverse: A, B with x, y is drawn as B() A(y
// x).
test.each<[string, Json, string]>([
  ['moveRight', { index: 1 }, '姓名 e6(d) e5(a b c ) e9(pay_net_pay)'],
  ['moveRight', { index: 3, projectCol: {} }, '姓名 e5(a b c ) e6(d) e9(pay_net_pay)'],
  ['moveLeft', { index: 3 }, '姓名 e5(a b c ) e9(pay_net_pay) e6(d)'],
  ['moveLeft', { index: 0 }, '姓名 e5(a b c ) e6(d) e9(pay_net_pay)'],
  [
    'moveRight',
    { index: 0, elementCol: { elementId: 5 }, projectCol: { dataIndex: 'a' } },
    '姓名 e5(b a c ) e6(d) e9(pay_net_pay)',
  ],
  [
    'moveLeft',
    { index: 2, elementCol: { elementId: 5 }, projectCol: { dataIndex: 'c' } },
    '姓名 e5(a c b ) e6(d) e9(pay_net_pay)',
  ],
  [
    'moveLeft',
    { index: 0, elementCol: { elementId: 5 }, projectCol: { dataIndex: 'a' } },
    '姓名 e5(a b c ) e6(d) e9(pay_net_pay)',
  ],
  ['deleteElementVar', { elementId: 5, colId: 2 }, '姓名 e5(a c ) e6(d) e9(pay_net_pay)'],
  ['deleteElement', { id: 5 }, '姓名 e6(d) e9(pay_net_pay)'],
  ['setElementVar', { elementId: 5, colId: 2, name: 'B' }, '姓名 e5(a B c ) e6(d) e9(pay_net_pay)'],
  ['setElement', { elementId: 6, name: 'six' }, '姓名 e5(a b c ) six(d) e9(pay_net_pay)'],
  ['addElementVar', { elementId: 5, index: 0, col, returnData }, '姓名 e5(a 新 b c ) e6(d) e9(pay_net_pay)'],
  ['addElementVar', { elementId: 5, index: 2, col, returnData }, '姓名 e5(a b 新 c ) e6(d) e9(pay_net_pay)'],
  ['addElementVar', { elementId: 5, index: 3, col, returnData }, '姓名 e5(a b 新 c ) e6(d) e9(pay_net_pay)'],
  ['addElementVar', { elementId: 6, index: 0, col, returnData }, '姓名 e5(a b c ) e6(新 d) e9(pay_net_pay)'],
  [
    'addElementVar',
    { elementId: 6, index: 0, col, returnData: null },
    '姓名 e5(a b c ) e6(d) e9(pay_net_pay)',
  ],
  [
    'addShowElements',
    {
      index: 1,
      elements: [
        { id: 7, name: 'A', columns: [{ nameConcept: 'x' }, { nameConcept: 'y' }] },
        { id: 8, name: 'B' },
      ],
    },
    '姓名 B() A(y x) e5(a b c ) e6(d) e9(pay_net_pay)',
  ],
  [
    'addShowElements',
    { index: 2, elements: [{ id: 7, name: 'A' }] },
    '姓名 A() e5(a b c ) e6(d) e9(pay_net_pay)',
  ],
])('%s %j changes both layouts alike', (reducer, payload, layout) => {
  openLayout();
  put(reducer, payload);
  expect(drawn(grid().pcDisplayStyle)).toBe(layout);
  // The grid's extra child has an empty title and is drawn as a blank before the bracket; the
  // server's layout has no such blank. `replace` changes the first match only, which is enough as
  // only element 5 has that child.
  expect(drawn(grid().serverDisplayStyle)).toBe(layout.replace(' )', ')'));
});

test('a layout takes over the visible variables and formulas of its elements', () => {
  const variable = (id: number, name: string) => ({
    id,
    name,
    nameConcept: name.toUpperCase(),
    operation: 2,
  });
  // The open layout has variables 1, 2 and 3. Variable 2 is not in this list, so b goes, and 7 is
  // new, so it joins behind those already there.
  const columns = [variable(1, 'a'), variable(3, 'c'), variable(7, 'new')];
  const pipes = [{ formulaText: '[A]=1; [C]=2;[five.NEW]=3' }];
  openLayout();
  put('addPipeAndElementVarToPcDisplayStyle', {
    elementList: [{ id: 5, name: 'five', columns, pipes }, { id: 7 }],
  });
  const { pcDisplayStyle, serverDisplayStyle } = grid();
  // Element 6 is not in the list and loses its group, while the totals stay. Element 7 has no
  // group in the layout and gets none.
  expect(drawn(pcDisplayStyle)).toBe('姓名 five(A C NEW) e9(pay_net_pay)');
  // Both layouts end up equal, so the child that only the grid had is gone as well.
  expect(serverDisplayStyle).toEqual(pcDisplayStyle);
  expect(pcDisplayStyle[1].children).toMatchObject([
    { id: 1, dataIndex: 'a', width: 72, editable: false, formulaText: '[A]=1' },
    { id: 3, dataIndex: 'c', editable: true },
    { id: 7, dataIndex: 'new', key: 'new', width: 100, editable: true },
  ]);

  // A group without children has no order of its own to keep. The variables then come in the
  // element's order, except that the first moves to the end: A C NEW becomes C NEW A.
  put('updateState', { pcDisplayStyle: [group(5)] });
  put('addPipeAndElementVarToPcDisplayStyle', { elementList: [{ id: 5, name: 'five', columns }] });
  expect(drawn(grid().pcDisplayStyle)).toBe('five(C NEW A)');
});

/**
 * `net_pay` has no values on purpose; its cell is expected to read '0.00'.
 */
const row = (enoId: number, value: string | number = '5.00') => ({
  enoId,
  orgName: '财务部',
  elementDatas: [
    { name: 'wage', dataColumns: [{ name: 'base', values: [value], datatypeName: 'currency' }] },
  ],
  pay: { name: 'pay', dataColumns: [{ name: 'net_pay' }] },
});
const cell = (value: string, editing = false) => ({ value, datatypeName: 'currency', editing });
/**
 * The rows that only fill the grid have no `enoId`, so filtering leaves the real ones.
 */
const enoIds = () =>
  grid()
    .payRows.map(({ enoId }: Json) => enoId)
    .filter(Boolean);

test('pay rows become rows of cells, which are edited one at a time', async () => {
  service.reply = { code: '2000', data: [row(1), row(2, 0), row(3)] };
  await store.dispatch(actions.paySheetCachePayRowsGet({ sessionId: 's', paySheetPeriodId: 7 }));
  expect(grid().enoIds).toEqual([1, 2, 3]);
  // Three pay rows and 20 rows that fill the grid; all need different keys, which the set of keys
  // checks.
  expect(grid().payRows).toHaveLength(23);
  expect(new Set(grid().payRows.map(({ key }: Json) => key)).size).toBe(23);
  const [first, second, third] = grid().payRows;
  expect(first).toMatchObject({ org_id: '财务部', wage_base: cell('5.00'), pay_net_pay: { value: '0.00' } });
  // The number 0 must turn into the text '0' and not be taken for a missing value.
  expect(second.wage_base).toEqual(cell('0'));

  put('setEnoPayRowEditable', { data: first, dataIndex: 'wage_base' });
  expect(grid().payRows[0]).toEqual({ ...first, wage_base: cell('5.00', true) });
  // `org_id` is plain text and no cell, so nothing is opened for editing, and the cell opened
  // before is closed.
  put('setEnoPayRowEditable', { data: first, dataIndex: 'org_id' });
  expect(grid().payRows[0]).toEqual(first);
  const fillers = grid().payRows.slice(3);
  // The data has no `enoId`, and neither do the filling rows. They must not be taken for a match.
  put('updatePayRows', { data: { name: 'nobody' } });
  expect(grid().payRows.slice(3)).toEqual(fillers);
  put('setEnoPayRowVal', { payRow: { ...first, name: '李雷' } });
  expect(grid()).toMatchObject({ payRows: { 0: { name: '李雷' } }, editPayRow: { name: '李雷' } });
  put('setEditPayRowEmpty');
  expect(grid().editPayRow).toEqual({});
  // The reducer gets a raw pay row and has to make cells of it, just as reading does.
  put('updatePayRows', { data: row(2, '8.00') });
  expect(grid().payRows[1].wage_base).toEqual(cell('8.00'));
  // `toBe` compares identity: a row that was not changed has to remain the same object.
  expect(grid().payRows[2]).toBe(third);

  service.reply = { code: '3001', data: null };
  // The same action is dispatched twice. The refusal must leave all three rows in place, and only
  // the accepted call takes out 1 and 3.
  const removal = actions.paySheetCacheEnosDelete({ sessionId: 's', paySheetPeriodId: 7, enoIds: [1, 3] });
  await store.dispatch(removal);
  expect(enoIds()).toEqual([1, 2, 3]);
  service.reply = { code: '2000', data: null };
  await store.dispatch(removal);
  expect(enoIds()).toEqual([2]);
  put('setPayRowsNormal');
  expect(grid().payRows).toHaveLength(28);
});

test('what the service accepts for a column or an element shows in the layout at once', async () => {
  openLayout();
  // This one reply answers all three calls below; its `name` matters only to the added variable.
  service.reply = { code: '2000', data: { name: 'new' } };
  await store.dispatch(actions.paySheetCacheElementVarAdd({ sessionId: 's', elementId: 6, index: 0, col }));
  const renamed = { elementId: 5, colId: 2, col: { nameConcept: 'B' } };
  await store.dispatch(actions.paySheetCacheElementVarSet({ sessionId: 's', ...renamed }));
  await store.dispatch(actions.paySheetCacheElementSet({ sessionId: 's', element: { id: 6, name: 'six' } }));
  expect(drawn(grid().serverDisplayStyle)).toBe('姓名 e5(a B c) six(新 d) e9(pay_net_pay)');
  // The second last post is the change of the variable. `colId` is used for the layout alone and
  // is not sent. Counting from the end keeps posts of earlier tests out of the way.
  expect(service.posts.at(-2)?.body).toEqual({ sessionId: 's', elementId: 5, col: renamed.col });
});

// A refusal sets the pay sheet to an empty list and clears both layouts. A failed connection is
// told as '-1000' and leaves everything as it was, since it says nothing about the sheet.
test.each([
  {
    name: 'success',
    reply: { code: '2000', data: { id: 1 } },
    paySheet: { id: 1 },
    columns: 4,
    told: '2000',
  },
  { name: 'refusal', reply: { code: '3001', data: null }, paySheet: [], columns: 0, told: '3001' },
  { name: 'no network', reply: new Error('unreachable'), paySheet: {}, columns: 4, told: '-1000' },
])('only a refused pay sheet empties the layout: $name', async ({ reply, paySheet, columns, told }) => {
  openLayout();
  service.reply = reply;
  let code: unknown;
  const keepCode = (answer: { code: unknown }) => {
    code = answer.code;
  };
  // The promise is kept instead of awaited, so that the loading flag can be seen while the call is
  // under way.
  const reading = store.dispatch(
    actions.paySheetCachePaySheetGet({ sessionId: 's', onSuccess: keepCode, onError: keepCode }),
  );
  expect(grid().loadingPaySheetCachePaySheetGet).toBe(true);
  await reading;
  expect(grid()).toMatchObject({ paySheet, loadingPaySheetCachePaySheetGet: false });
  expect([grid().pcDisplayStyle.length, grid().serverDisplayStyle.length]).toEqual([columns, columns]);
  expect(code).toBe(told);
});
