/*
 * Drives five payroll models through one store, with a fake service in place of the network. A
 * test sets `service.reply`, dispatches an effect, then looks at the state, at what the callbacks
 * were told, or at the recorded posts. The store and the list of posts are renewed before each
 * test; the reply stays until it is set again.
 */
import { createActions, createStore, type Envelope } from '@vorund/korvo-util';
import { beforeEach, expect, test } from 'vitest';
import { fakeService } from '../../test/fakeService';
import { element } from '../lib/element';
import { payOrg } from '../lib/payOrg';
import { salaryPlan } from '../lib/salaryPlan';
import { salaryProposal } from '../lib/salaryProposal';
import { taxZxfjkc } from '../lib/taxZxfjkc';

const service = fakeService();
const models = { element, payOrg, salaryPlan, salaryProposal, taxZxfjkc };
const actions = createActions(models);

let store: ReturnType<typeof createStore>;
beforeEach(() => {
  store = createStore(Object.values(models));
  service.posts = [];
});

/**
 * A function, because a callback below reverses the answer in place; each call hands out an
 * untouched list.
 */
const months = () => [
  { year: 2020, seqInYear: 8 },
  { year: 2020, seqInYear: 7 },
];

test('the first pay month is the default one, as the caller leaves the list', async () => {
  service.reply = { code: '2000', data: months() };
  let before: unknown;
  // The callback runs before the answer is stored, which `before` proves by still being empty.
  // Reversing puts July first, so the defaults become 2020 and 7 instead of 8.
  const onSuccess = ({ data }: Envelope) => {
    before = store.getState().payOrg.payMonthList;
    data.reverse();
  };
  await store.dispatch(actions.payOrgPayMonthListGet({ sessionId: 's', effectDate: null, onSuccess }));
  expect(before).toEqual([]);
  const july = { defaultYear: 2020, defaultMonth: 7, payMonthList: months().reverse() };
  expect(store.getState().payOrg).toMatchObject(july);

  // An empty list, null and an object that is no list all leave the months and the defaults of the
  // earlier answer in place.
  for (const data of [[], null, { year: 2021, seqInYear: 1 }]) {
    service.reply = { code: '2000', data };
    await store.dispatch(actions.payOrgPayMonthListGet({ sessionId: 's' }));
    expect(store.getState().payOrg).toMatchObject(july);
  }
});

test('the periods of the default month stay when another month is read', async () => {
  store.dispatch(actions.payOrgUpdateState({ defaultYear: 2020, defaultMonth: 8 }));
  const read = async (month: unknown, data: unknown) => {
    service.reply = { code: '2000', data };
    await store.dispatch(actions.payOrgMonthPaySheetPeriodListGet({ sessionId: 's', year: 2020, month }));
    return store.getState().payOrg;
  };
  // `payPeriodIds` has one entry for each period, with repeats and gaps kept: 11, 11, undefined.
  const august = [{ id: 1, payPeriod: { id: 11 } }, { id: 2, payPeriod: { id: 11 } }, { id: 3 }];
  const kept = { lastPaySheetPeriodList: august, payPeriodIds: [11, 11, undefined] };
  expect(await read(8, august)).toMatchObject({ ...kept, paySheetPeriodList: august });
  // July is not the default month, so only `paySheetPeriodList` changes.
  expect(await read(7, [{ id: 4 }])).toMatchObject({ ...kept, paySheetPeriodList: [{ id: 4 }] });
  // The text '8' is not the number 8 and counts as another month, so the empty answer does not
  // clear the kept list.
  expect(await read('8', [])).toMatchObject({ ...kept, paySheetPeriodList: [] });
  // Null for the default month is stored as it is, but must still give an empty list of ids.
  expect(await read(8, null)).toMatchObject({ paySheetPeriodList: null, payPeriodIds: [] });
});

test("an employee's begin taxes are replaced, never added", () => {
  const row = (pid: number, taxAmount?: Record<string, unknown>) => ({ employee: { pid }, taxAmount });
  const put = (changed: object) => {
    store.dispatch({ type: 'payOrg/updatePeriodBeginTaxs', payload: { row: changed } });
    return store.getState().payOrg;
  };
  // `taxRows` follows from the rows, one for each. Null amounts are left out of it, while 0 and
  // the empty text stay.
  store.dispatch(actions.payOrgUpdateState({ periodBeginTaxs: [row(1, { a: 1, b: null }), row(2)] }));
  expect(put(row(2, { a: 0, b: '' }))).toMatchObject({
    periodBeginTaxs: [row(1, { a: 1, b: null }), row(2, { a: 0, b: '' })],
    taxRows: [{ a: 1 }, { a: 0, b: '' }],
  });
  // No row belongs to employee 3, so the list keeps its two rows.
  expect(put(row(3)).periodBeginTaxs).toHaveLength(2);
});

test.each([
  [0, 'pendingApproval'],
  [1, 'unApproved'],
  [2, 'approved'],
  [3, null],
  ['0', null],
])('salary proposals of status %j are kept as %s', async (statusId, list) => {
  service.reply = { code: '2000', data: [{ id: 1 }] };
  let told = 0;
  const onSuccess = () => told++;
  await store.dispatch(actions.salaryProposalListGet({ sessionId: 's', statusId, onSuccess }));
  const { pendingApproval, unApproved, approved } = store.getState().salaryProposal;
  const lists = { pendingApproval, unApproved, approved };
  // Picks the lists that hold anything, so the check also fails if a second list was filled. A
  // status without a list still reaches the caller once.
  expect(Object.entries(lists).filter(([, { length }]) => length)).toEqual(list ? [[list, [{ id: 1 }]]] : []);
  expect(told).toBe(1);
});

// The flag has to be the number 1; the text '1' and a missing flag do not qualify. The filter
// touches only what is stored.
test('only candidates can be selected as variables, while the caller gets all', async () => {
  const variables = [
    { id: 1, isCandidate: 1 },
    { id: 2, isCandidate: 0 },
    { id: 3, isCandidate: '1' },
    { id: 4 },
  ];
  service.reply = { code: '2000', data: variables };
  let told: unknown;
  const onSuccess = ({ data }: Envelope) => {
    told = data;
  };
  await store.dispatch(actions.elementVarsToSelectGet({ sessionId: 's', elementId: 5, onSuccess }));
  expect(store.getState().element.elementVarsToSelectList).toEqual([variables[0]]);
  expect(told).toEqual(variables);
});

test('salary plans end no session and tell every thrown failure alike', async () => {
  // Serves as a probe: if the answer '4000' ended the session and reset the state, `showSealed`
  // would be false again.
  store.dispatch(actions.salaryPlanUpdateState({ showSealed: true }));
  const told: Envelope[] = [];
  const onError = (answer: Envelope) => told.push(answer);
  service.reply = { code: '4000', description: 'gone', data: null };
  await store.dispatch(actions.salaryPlanList({ sessionId: 's', onError }));
  // The message of the error is not passed on; the caller gets the fixed code '-1' instead.
  service.reply = new Error('unreachable');
  await store.dispatch(actions.salaryPlanDetailAdd({ sessionId: 's', onError }));
  expect(store.getState().salaryPlan).toMatchObject({ showSealed: true, loadingSalaryPlanDetailAdd: false });
  expect(told).toEqual([
    { code: '4000', description: 'gone', data: null },
    { code: '-1', description: '未知异常', data: null },
  ]);
});

// Only the exact text 'self' chooses the employee's own path, and `pid` is then left out of the
// body. `context` itself is not sent in any of the cases.
test.each([
  ['self', { path: '/myTaxZxfjkc/spouseGet', body: { sessionId: 's', year: 2020 } }],
  ['Self', { path: '/taxZxfjkc/spouseGet', body: { sessionId: 's', year: 2020, pid: 1 } }],
  [undefined, { path: '/taxZxfjkc/spouseGet', body: { sessionId: 's', year: 2020, pid: 1 } }],
])('whose deductions are read depends on the context: %s', async (context, post) => {
  service.reply = { code: '2000', data: { name: '韩梅梅' } };
  await store.dispatch(actions.taxZxfjkcSpouseGet({ sessionId: 's', year: 2020, pid: 1, context }));
  expect(service.posts).toEqual([post]);
  expect(store.getState().taxZxfjkc.spouseInfo).toEqual({ name: '韩梅梅' });
});
