/*
 * Checks effects of four models against a fake service, from the request sent to the state and the
 * callback's answer. Each test sets `service.reply` where the answer matters, passes an action
 * creator to `run`, and compares `service.posts`, the final state and `told`. The tables pair a
 * successful case with refused, empty or unreadable answers, which mostly must leave the older
 * state alone.
 */
import { createActions, createStore, type Envelope, type Json } from '@vorund/korvo-util';
import { expect, test } from 'vitest';
import { fakeService } from '../../test/fakeService';
import { c2b } from '../lib/c2b';
import { employee } from '../lib/employee';
import { eno } from '../lib/eno';
import { myPerson } from '../lib/myPerson';

const service = fakeService();
const models = { c2b, employee, eno, myPerson };
const actions = createActions(models);

/** Runs one effect; `told` holds the answers of its callbacks. */
async function run(create: (args: object) => { type: string }, args: object, state: Json = {}) {
  // The requests are cleared for each run, but `service.reply` is not: a test that sets none goes
  // on with the reply set before it.
  service.posts = [];
  const store = createStore(Object.values(models), state);
  const told: Envelope[] = [];
  // One function serves both callbacks, so `told` shows what was answered and how often, and the
  // code in the answer tells success from failure.
  const note = (answer: Envelope) => told.push(answer);
  await store.dispatch(create({ sessionId: 's', ...args, onSuccess: note, onError: note }));
  return { state: store.getState(), told };
}

// Persons are asked in order, and the first refusal ends the effect. With a, b and c where b is
// refused, c is not asked, the callback gets code 3001, and the list stays ['old']. An empty
// pidList sends nothing yet succeeds and replaces the list with [].
test.each([
  { pids: [], refused: '', asked: [], code: '2000', data: [], stored: [] },
  {
    pids: ['a', 'b'],
    refused: '',
    asked: ['a', 'b'],
    code: '2000',
    data: [['a'], ['b']],
    stored: [['a'], ['b']],
  },
  { pids: ['a', 'b', 'c'], refused: 'b', asked: ['a', 'b'], code: '3001', data: null, stored: ['old'] },
])('the records of persons $pids, $refused refused', async ({ pids, refused, asked, code, data, stored }) => {
  // Each answer holds its own pid, so the expected data shows both that the answers are collected
  // and in which order.
  service.reply = ({ pid }) =>
    pid === refused ? { code: '3001', description: '', data: null } : { code: '2000', data: [pid] };
  const before = { employee: { employeeEnosList: ['old'] } };
  const { state, told } = await run(actions.employeeEnosList, { pidList: pids }, before);
  expect(service.posts.map(({ body }) => body.pid)).toEqual(asked);
  expect(told).toEqual([{ code, description: '', data }]);
  expect(state.employee).toEqual({ employeeEnosList: stored, loadingEmployeeEnosList: false });
});

// The state gets the parsed list, while the callback gets the text as it came. A null answer
// counts as an empty list; the broken text '[{' turns a 2000 answer into -9999 and keeps the old
// list.
test.each([
  { data: '[{"name":"badge"},{"name":"keys"}]', stored: [{ name: 'badge' }, { name: 'keys' }], code: '2000' },
  { data: null, stored: [], code: '2000' },
  { data: '[{', stored: ['old'], code: '-9999' },
])('the check list of a resignation, answered as $data', async ({ data, stored, code }) => {
  service.reply = { code: '2000', data };
  const before = { employee: { resignHandleCheckList: ['old'] } };
  const { state, told } = await run(actions.employeeResignHandleCheckListGet, {}, before);
  expect(state.employee.resignHandleCheckList).toEqual(stored);
  expect(told).toMatchObject([{ code, data: code === '2000' ? data : null }]);
  expect(service.posts[0].body).toEqual({ sessionId: 's', optionId: 'resign_handle_checklist' });
});

test('a check list travels as JSON text', async () => {
  const checkList = [{ name: 'badge', done: 1 }];
  await run(actions.employeeEnrollingCheckListUpdate, { instanceId: 'i', checkList });
  expect(service.posts[0].body).toEqual({
    sessionId: 's',
    instanceId: 'i',
    checkList: JSON.stringify(checkList),
  });
});

test('basic data of an employment record: a date only for others, and always a list of versions', async () => {
  service.reply = { code: '2000', data: null };
  await run(actions.enoBasic, { enoId: 'e', effectDate: 'today', context: 'self' });
  // With the context 'self' neither enoId nor effectDate is sent.
  expect(service.posts).toEqual([{ path: '/myEno/basicGet', body: { sessionId: 's' } }]);
  // The state starts as null, so the [] found afterwards must come from the effect; the callback
  // still gets the null of the answer.
  const { state, told } = await run(actions.enoBasicList, { enoId: 'e' }, { eno: { enoBasicList: null } });
  expect(state.eno.enoBasicList).toEqual([]);
  expect(told[0].data).toBeNull();
});

test('the date of a job change', async () => {
  await run(actions.enoJobChange, { enoId: 'e', recId: 'r', jobId: 'j', effectDatee: 'today' });
  expect(service.posts[0].body).toEqual({
    sessionId: 's',
    enoId: 'e',
    recId: 'r',
    jobId: 'j',
    effectDate: 'today',
  });
});

// The type chooses the path, and its case matters: 'join' matches none, so there is no request and
// no callback either.
test.each([
  ['JOIN', '/sys/companyUserApplicationAccept'],
  ['PERSON', '/person/selfEntryAccept'],
  ['ZXFJKC', '/taxZxfjkc/selfEntryAccept'],
  ['join', undefined],
])('an event of type %s is accepted at %s', async (eventType, path) => {
  const { told } = await run(actions.c2bQueueEventAccept, { eventType, eventId: 'e' });
  expect(service.posts).toEqual(path ? [{ path, body: { sessionId: 's', eventId: 'e' } }] : []);
  expect(told).toHaveLength(path ? 1 : 0);
});

// On success the new path is laid over the user, keeping the name; without a user an object with
// just the path is made. A refusal keeps the old path.
test.each([
  { user: { name: 'Li', avatarFilePath: 'old' }, code: '2000', after: { name: 'Li', avatarFilePath: 'new' } },
  { user: null, code: '2000', after: { avatarFilePath: 'new' } },
  { user: { avatarFilePath: 'old' }, code: '3001', after: { avatarFilePath: 'old' } },
])('a new avatar for $user, answered $code', async ({ user, code, after }) => {
  // This text must not show up in the state: the new path comes from the arguments, although the
  // request carries just the file id.
  service.reply = { code, data: 'not a user' };
  const args = { avatarFileId: 'f', avatarFilePath: 'new' };
  const { state } = await run(actions.myPersonAvatarUpdate, args, { myPerson: { myPersonUser: user } });
  expect(state.myPerson.myPersonUser).toEqual(after);
  expect(service.posts).toEqual([
    { path: '/user/avatarUpdate', body: { sessionId: 's', avatarFileId: 'f' } },
  ]);
});
