/*
 * Checks how answers about approval flows reach the store: nested ones are placed in the tree of
 * processes by their ids, participants go to one of two lists, and modules are emptied when others
 * are asked for. Each test seeds its state through the model's own update action and then sets the
 * reply to be given.
 */
import { createStore, type Json } from '@vorund/korvo-util';
import { expect, test } from 'vitest';
import { fakeService } from '../../test/fakeService';
import { approveFlow } from '../lib';
import { expModelActions as actions } from '../lib/actions';

const service = fakeService();

/**
 * Returns the store with `read` added, which fetches the current state on each call, so it can be
 * used before and after a dispatch.
 */
function storeWith(state: object) {
  const store = createStore([approveFlow]);
  store.dispatch(actions.approveFlowUpdateState(state));
  return { ...store, read: () => store.getState().approveFlow };
}

/**
 * Built anew on each call, so that a test can change one tree and compare it with an untouched
 * one.
 */
const tree = () => [
  { id: 0 },
  { id: 1, stages: [{ id: 2, paths: [{ id: 3, steps: [{ id: 4 }] }, { id: 5 }] }] },
];

// The ids lead down the tree: process 1 is at index 1, stage 2 at index 0 within it, and path 5 at
// index 1 within that, which gives "1.stages.0.paths.1.timeouts". Without a `pathId` the steps go
// to the first path.
test.each([
  ['stages', actions.approveFlowAfStageListGet({ procId: 1 }), '1.stages'],
  ['paths', actions.approveFlowAfPathListGet({ procId: 1, stageId: 2 }), '1.stages.0.paths'],
  [
    'time-outs',
    actions.approveFlowAfPathTimeoutListGet({ procId: 1, stageId: 2, pathId: 5 }),
    '1.stages.0.paths.1.timeouts',
  ],
  [
    'steps, without a path',
    actions.approveFlowAfStepListGet({ procId: 1, stageId: 2 }),
    '1.stages.0.paths.0.steps',
  ],
  [
    'a step detail',
    actions.approveFlowAfStepDetailGet({ procId: 1, stageId: 2, pathId: 3, stepId: 4 }),
    '1.stages.0.paths.0.steps.0.detail',
  ],
])('the tree takes %s where they belong', async (_, action, place) => {
  const procs = tree();
  const store = storeWith({ procs });
  // The second round answers null, which must replace the earlier data with an empty list, even
  // for a step detail.
  for (const data of [[{ id: 9 }], null]) {
    service.reply = { code: '2000', data };
    await store.dispatch(action);
    expect(store.read().procs).toHaveProperty(place, data ?? []);
  }
  // The list is a new array but its processes are the same objects, changed in place. Code that
  // compares a single process by reference won't notice the change.
  expect(store.read().procs).not.toBe(procs);
  expect(store.read().procs[1]).toBe(procs[1]);
});

// Ids are matched by type as well, so "1" doesn't find 1. Id 0 counts as no id, although the tree
// has a process 0. An unknown path doesn't fall back to the first one, as a missing path does.
test.each([
  ['an id of another type', actions.approveFlowAfStageListGet, { procId: '1' }],
  ['an empty id', actions.approveFlowAfStageListGet, { procId: 0 }],
  ['an unknown path', actions.approveFlowAfStepListGet, { procId: 1, stageId: 2, pathId: 9 }],
])('an answer for %s is dropped, and still told', async (_, create, ids) => {
  const procs = tree();
  const store = storeWith({ procs });
  const told: Json[] = [];
  service.reply = { code: '2000', data: [{ id: 9 }] };
  await store.dispatch(create({ ...ids, onSuccess: ({ data }) => told.push(data) }));
  // The array itself must be the same one, and its content unchanged, while the callback still
  // receives the data.
  expect(store.read().procs).toBe(procs);
  expect(procs).toEqual(tree());
  expect(told).toEqual([[{ id: 9 }]]);
});

test.each([
  [true, 'auditorUserList', 'loadingAuditorUserListGet'],
  [undefined, 'approverUserList', 'loadingApproverUserListGet'],
])('participants are kept apart by isExpAudit: %s', async (isExpAudit, key, flag) => {
  // Both lists start with a value, so the test shows that the null answer overwrites one and
  // leaves the other alone.
  const before = { auditorUserList: 'old', approverUserList: 'old' };
  const store = storeWith({
    ...before,
    loadingAuditorUserListGet: false,
    loadingApproverUserListGet: false,
  });
  const changes: Json[] = [];
  store.subscribe(() => changes.push(store.read()));
  service.reply = { code: '2000', data: null };
  await store.dispatch(actions.approveFlowAfStepApproverUserListGet({ stepCode: 'EXP', isExpAudit }));

  expect(store.read()).toMatchObject({ ...before, [key]: null });
  // Three changes are seen: the flag goes up, the answer is stored while it is still up, and then
  // it goes down.
  expect(changes.map((state) => state[flag])).toEqual([true, true, false]);
});

test('modules of the former transaction are gone once others are asked for', async () => {
  const store = storeWith({ approvalModules: ['old'] });
  // A refusal brings no new modules, so the empty list must come from the request itself;
  // otherwise the modules of the former transaction would remain.
  service.reply = { code: '3001', data: null };
  await store.dispatch(actions.approveFlowAfApprovalModuleListGet({ transId: 'TRAVEL' }));
  expect(store.read().approvalModules).toEqual([]);
});
