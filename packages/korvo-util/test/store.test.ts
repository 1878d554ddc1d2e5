import { beforeEach, expect, test, vi } from 'vitest';
import {
  act,
  createActions,
  createStore,
  defineModel,
  type Envelope,
  type Json,
  load,
  type Operation,
  own,
  type Store,
} from '../lib';

const OK: Envelope = { code: '2000', description: 'ok', data: ['new'] };
const REFUSED: Envelope = { code: '3001', description: 'no', data: null };
const INVALID: Envelope = { code: '4000', description: 'gone', data: null };

let reply: () => Promise<Envelope>;
const list: Operation<'sessionId' | 'orgId'> = Object.assign(() => reply(), {
  operation: 'list',
  fields: ['sessionId', 'orgId'] as const,
});

const user = defineModel('user', '用户', {
  state: { sessionId: null as string | null, session: null as Json },
  effects: {},
});
const job = defineModel('job', '职位', {
  state: { jobList: ['old'] },
  effects: { list: load(list, 'jobList') },
});
const actions = createActions({ user, job });

let store: Store;
const signIn = (sessionId: string | null, cid = 'c1', roleId = 'r1') =>
  store.dispatch(actions.userUpdateState({ sessionId, session: { cid, roleId } }));

beforeEach(() => {
  reply = async () => OK;
  store = createStore([user, job]);
  signIn('s1');
});

test.each([
  { event: 'another session begins', change: () => signIn('s2') },
  { event: 'another company is chosen', change: () => signIn('s1', 'c2') },
  { event: 'another role is chosen', change: () => signIn('s1', 'c1', 'r2') },
  { event: 'the session ends', change: () => signIn(null) },
])('when $event, an answer to the former one stores nothing and ends nothing', async ({ change }) => {
  for (const answer of [OK, INVALID]) {
    signIn('s1');
    let arrive = (_: Envelope) => {};
    reply = () =>
      new Promise((resolve) => {
        arrive = resolve;
      });
    const told = vi.fn();
    const run = store.dispatch(actions.jobList({ sessionId: 's1', onSuccess: told, onError: told }));
    change();
    const before = store.getState();
    arrive(answer);
    await run;
    expect(store.getState()).toEqual({ ...before, job: { jobList: ['old'], loadingJobList: false } });
    expect(told, 'whoever waits must not wait for ever').toHaveBeenCalledOnce();
  }
});

test('an answer without data leaves null, and tells what came', async () => {
  reply = async () => ({ code: '2000' }) as Envelope;
  const onSuccess = vi.fn();
  await store.dispatch(actions.jobList({ sessionId: 's1', onSuccess }));
  expect(store.getState().job.jobList).toBeNull();
  expect(onSuccess.mock.calls).toEqual([[{ code: '2000' }]]);
});

test('an invalid session that is not the one in the store does not end it', async () => {
  reply = async () => INVALID;
  await store.dispatch(actions.jobList({ sessionId: 'of somebody else' }));
  expect(store.getState().user.sessionId).toBe('s1');
  await store.dispatch(actions.jobList({ sessionId: 's1' }));
  expect(store.getState().user.sessionId).toBeNull();
});

test.each([
  { when: 'the service refuses', answer: async () => REFUSED, code: '3001' },
  { when: 'the call fails', answer: () => Promise.reject(new Error('broken')), code: '-9999' },
])('an onError that throws when $when runs once, and the flag goes off', async ({ answer, code }) => {
  reply = answer;
  const onError = vi.fn(() => {
    throw new Error('the screen failed');
  });
  await store.dispatch(actions.jobList({ sessionId: 's1', onError }));
  expect(onError.mock.calls).toEqual([[expect.objectContaining({ code })]]);
  expect(store.getState().job).toEqual({ jobList: ['old'], loadingJobList: false });
});

test('an onSuccess that throws leads to onError; what was read stays', async () => {
  const onError = vi.fn();
  const onSuccess = () => {
    throw new Error('the screen failed');
  };
  await store.dispatch(actions.jobList({ sessionId: 's1', onSuccess, onError }));
  expect(onError.mock.calls).toEqual([[{ code: '-9999', description: 'the screen failed', data: null }]]);
  expect(store.getState().job).toEqual({ jobList: ['new'], loadingJobList: false });
});

test.each([
  { thrown: new TypeError('Failed to fetch'), code: '-1000', description: '网络异常，请检查服务器' },
  { thrown: Object.assign(new Error('busy'), { code: 503 }), code: 503, description: 'busy' },
  { thrown: Object.assign(new Error(), { code: 418 }), code: 418, description: '未知异常' },
  { thrown: undefined, code: '-9999', description: '未知异常' },
])('a thrown $thrown is told as $code', async ({ thrown, ...told }) => {
  reply = () => Promise.reject(thrown);
  const onError = vi.fn();
  await store.dispatch(actions.jobList({ sessionId: 's1', onError }));
  expect(onError.mock.calls).toEqual([[{ ...told, data: null }]]);
});

test.each([null, 'busy', [], {}])('%j is no answer of a service, and is told in words', async (answer) => {
  reply = async () => answer as never;
  const onError = vi.fn();
  await store.dispatch(actions.jobList({ sessionId: 's1', onError }));
  expect(onError.mock.calls).toEqual([[{ code: '-9999', description: '未知异常', data: null }]]);
});

test('an effect can wait for an action, and then sees what it changed', async () => {
  const seen: Json[] = [];
  const watcher = defineModel('watcher', undefined, {
    state: {},
    effects: {
      watch: own('', async ({ take, select }) => {
        const { payload } = await take('job/updateState');
        seen.push(
          payload,
          select(({ job }) => job.jobList),
        );
      }),
    },
  });
  const { dispatch } = createStore([job, watcher]);
  const watching = dispatch({ type: 'watcher/watch', payload: {} });
  for (const name of ['first', 'second']) dispatch(actions.jobUpdateState({ jobList: [name] }));
  await watching;
  expect(seen).toEqual([{ jobList: ['first'] }, ['second']]);
});

test('the first model of a name keeps it, and others may come later', () => {
  const late = defineModel('job', undefined, { state: { jobList: ['late'] }, effects: {} });
  const unit = defineModel('unit', undefined, { state: { units: ['top'] }, effects: {} });
  const { add, dispatch, getState } = createStore([job, late]);
  dispatch(actions.jobUpdateState({ jobList: ['changed'] }));
  add([late, unit]);
  expect(getState()).toMatchObject({ job: { jobList: ['changed'] }, unit: { units: ['top'] } });
  dispatch({ type: 'unit/updateState', payload: { units: [] } });
  expect(getState().unit.units).toEqual([]);
});

test.each([
  { flags: undefined, usual: { loadingJobList: false } },
  { flags: 'effect', usual: { loadingList: false, loadingDelete: false } },
  { flags: 'model', usual: { loadingJobList: false, loadingJobDelete: false } },
  { flags: 'none', usual: {} },
] as const)('flags that no row names are named after: $flags', ({ flags, usual }) => {
  const state = { jobList: [] };
  const effects = {
    list: load(list, 'jobList'),
    quiet: load(list, 'jobList', { flag: false }),
    add: act(list, { flag: 'adding' }),
    delete: act(list),
  };
  expect(defineModel('job', '', { state, flags, effects }).state).toEqual({
    ...state,
    ...usual,
    adding: false,
  });
  expect(defineModel('job', '', { state, flags, effects, lateFlags: true }).state).toEqual(state);
});
