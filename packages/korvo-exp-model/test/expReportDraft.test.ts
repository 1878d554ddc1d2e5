import { createStore } from '@vorund/korvo-util';
import { expect, test } from 'vitest';
import { fakeService } from '../../test/fakeService';
import { expReportDraft, myReceipt, receiptRecognize } from '../lib';
import { expModelActions as actions } from '../lib/actions';

const service = fakeService();

const draft = {
  head: 'old',
  attaches: 'old',
  approvers: 'old',
  property: 'old',
  lines: 'old',
  receipts: 'old',
  schedule: 'old',
};

test.each([
  ['headGet', 'head', null],
  ['appoverListGet', 'approvers', null],
  ['approversSet', 'approvers', null],
  ['approverAdd', 'approvers', null],
  ['approverDelete', 'approvers', null],
  ['attachListGet', 'attaches', []],
  ['attachAdd', 'attaches', []],
  ['attachDelete', 'attaches', null],
  ['propertyUpdate', 'property', null],
  ['lineListGet', 'lines', null],
  ['receiptDelete', 'receipts', null],
  ['receiptsPutIntoReportDraft', 'receipts', null],
  ['scheduleUpdate', 'schedule', null],
])('%s replaces only the %s of the draft', async (effect, member, empty) => {
  for (const [before, data, after] of [
    [draft, ['new'], { ...draft, [member]: ['new'] }],
    [draft, null, { ...draft, [member]: empty }],
    [null, ['new'], { [member]: ['new'] }],
  ]) {
    const store = createStore([expReportDraft], {
      expReportDraft: { ...expReportDraft.state, draft: before },
    });
    service.reply = { code: '2000', data };
    await store.dispatch({ type: `expReportDraft/${effect}` });
    expect(store.getState().expReportDraft.draft).toEqual(after);
  }
});

test('what is read beside the draft leaves it alone', async () => {
  const store = createStore([expReportDraft]);
  service.reply = { code: '2000', data: 'read' };
  await store.dispatch(actions.expReportDraftScheduleGet());
  await store.dispatch(actions.expReportDraftReceiptListGet());
  expect(store.getState().expReportDraft).toMatchObject({
    draft: null,
    schedule: 'read',
    receiptList: 'read',
  });
});

test.each([
  [
    expReportDraft,
    '/report/assistDraft',
    Object.keys(expReportDraft.effects).filter((name) => name !== 'new'),
  ],
  [myReceipt, '/report/assistPersistReceipt', ['detailGet', 'batchAdd', 'update']],
  [receiptRecognize, '/report/assistReceiptRecognize', ['apply', 'advanceApply', 'dataGet']],
])('in the context "manage" the report side acts for the employee', async (model, path, effects) => {
  const store = createStore([model]);
  service.posts = [];
  for (const name of effects) {
    await store.dispatch({ type: `${model.namespace}/${name}`, payload: { context: 'manage' } });
  }
  expect(service.posts.map((post) => post.path)).toEqual(
    effects.map((name) => path + name[0].toUpperCase() + name.slice(1)),
  );
});

test.each([
  [actions.expReportDraftOpen({ context: 'self' }), '/myReportDraft/open'],
  [actions.expReportDraftNew({ context: 'manage' }), '/myReportDraft/new'],
  [actions.myReceiptNotReportedListGet({ context: 'self' }), '/myReportDraft/notReportedReceiptListGet'],
  [actions.myReceiptNotReportedListGet({ context: 'draft' }), '/myReceipt/notReportedListGet'],
])('any other context is the employee: $type to %s', async (action, path) => {
  service.posts = [];
  await createStore([expReportDraft, myReceipt]).dispatch(action);
  expect(service.posts.map((post) => post.path)).toEqual([path]);
});
