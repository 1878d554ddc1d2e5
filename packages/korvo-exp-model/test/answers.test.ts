/*
 * Checks what the store and the callbacks get from the service's answers: the fallback for missing
 * data, the order of callback and storing, and the path of a request. Each test sets
 * `service.reply` before it dispatches, because the fake service is shared by the whole suite.
 */
import { createStore, type Envelope } from '@vorund/korvo-util';
import { expect, test } from 'vitest';
import { fakeService } from '../../test/fakeService';
import * as models from '../lib';
import { expModelActions as actions } from '../lib/actions';

const service = fakeService();

// The fallback differs by model: without data one balance becomes 0 and the own one stays null,
// and one list becomes [] while another stays null.
test.each([
  [actions.expReportAuditPassedListGet(), 'expReport', 'auditPassedList', []],
  [actions.expReportSettledListGet(), 'expReport', 'settledList', null],
  [actions.myReceiptDetailGet(), 'myReceipt', 'myReceiptDetail', {}],
  [actions.expCashAdvanceBalanceGet(), 'expCashAdvance', 'balance', 0],
  [actions.myCashAdvanceBalanceGet(), 'myCashAdvance', 'balance', null],
])('$type without data', async (action, model, key, stored) => {
  const store = createStore(Object.values(models));
  service.reply = { code: '2000', data: null };
  await store.dispatch(action);
  expect(store.getState()[model][key]).toEqual(stored);
});

// The first callback sees the initial [], the second sees ["first"]. As the second one throws,
// ["second"] is never stored, and the dispatch still resolves.
test('a callback of the own drafts still finds the previous list, which stays when it throws', async () => {
  const store = createStore([models.myExpReport]);
  const seen: unknown[] = [];
  const read = (then: () => void) => {
    const onSuccess = () => {
      seen.push(store.getState().myExpReport.myExpReportDraftList);
      then();
    };
    return store.dispatch(actions.myExpReportDraftListGet({ onSuccess }));
  };
  service.reply = { code: '2000', data: ['first'] };
  await read(() => {});
  service.reply = { code: '2000', data: ['second'] };
  await read(() => {
    throw new Error('the screen failed');
  });
  expect(seen).toEqual([[], ['first']]);
  expect(store.getState().myExpReport.myExpReportDraftList).toEqual(['first']);
});

// With no data in the answer, the success callback is given the `pid` of the request, here "p1".
// The error callback gets the whole refusal, code and description included.
test('a repayment tells whose it was, and a refusal what went wrong', async () => {
  const store = createStore([models.expCashAdvance]);
  const told: unknown[] = [];
  const tell = (answer: Envelope) => told.push(answer);
  const refusal = { code: '3001', description: 'no', data: null };
  for (const reply of [{ code: '2000', data: null }, refusal]) {
    service.reply = reply;
    await store.dispatch(actions.expCashAdvanceRepay({ pid: 'p1', onSuccess: tell, onError: tell }));
  }
  expect(told).toEqual(['p1', refusal]);
});

test('the own settled cash advances are asked from the expense service', async () => {
  // Emptied first, because the comparison below covers the full list of requests and earlier tests
  // share this service.
  service.posts = [];
  await createStore([models.myCashAdvance]).dispatch(
    actions.myCashAdvanceSettledListGet({ sessionId: 's1' }),
  );
  expect(service.posts).toEqual([{ path: '/myCashAdvance/settledListGet', body: { sessionId: 's1' } }]);
});
