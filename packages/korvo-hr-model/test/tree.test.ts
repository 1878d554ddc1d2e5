/*
 * Checks the trees of employees and of positions, which are built from two requests: the units
 * first, then what belongs to them. `beforeEach` sets good answers for each path, and single tests
 * replace some of them before calling `run`. The cases cover the order of nodes, head counts,
 * excluded employees and ids, and then refusals, missing lists and units that form a circle.
 */
import { createActions, createStore, type Envelope, type Json } from '@vorund/korvo-util';
import { beforeEach, expect, test } from 'vitest';
import { fakeService } from '../../test/fakeService';
import { employee } from '../lib/employee';
import { pos } from '../lib/pos';

const service = fakeService();
const { employeeTree, employeeNonSignedTree, posTree } = createActions({ employee, pos });

const success = (data: Json) => ({ code: '2000', description: 'ok', data });
const refusal = { code: '3001', description: 'no', data: null };

/** 1 holds 2 and 4, and 2 holds 3. */
const units = [
  { objectId: 1, objectName: 'A', parentObjectId: '' },
  { objectId: 2, objectName: 'B', parentObjectId: 1 },
  { objectId: 3, objectName: 'C', parentObjectId: 2 },
  { objectId: 4, objectName: 'D', parentObjectId: 1 },
];
/**
 * Chosen for the edges: a job number that is absent or null, two that are equal, one with a
 * letter, an orgId of 0, and one of 99, which no unit has.
 */
const employees = [
  { pid: 'none' },
  { pid: 'null', pno: null, orgId: 0 },
  { pid: '42', userId: 7, pno: '9', fullname: 'Li', orgId: 3 },
  { pid: 'b', userId: 8, pno: '10', fullname: 'Wu', orgId: 3 },
  { pid: 'c', userId: 9, pno: '10', fullname: 'He', orgId: 1 },
  { pid: 'd', userId: 10, pno: 'A1', fullname: 'Xu', orgId: 99 },
];

let answers: Record<string, Envelope>;
beforeEach(() => {
  answers = {
    '/tree/primaryGet': success({ nodes: units }),
    '/employee/listGet': success(employees),
    '/employee/listGetWithUserId': success(employees),
    '/laborContract/nonSignedListGet': success(employees),
    '/pos/listGet': success([
      { posId: 1, name: 'Boss', orgId: 1 },
      { posId: 9, name: 'Guest', orgId: 0 },
    ]),
  };
  service.posts = [];
  // Looks the answer up at the time of the request, so a test can still change an entry of
  // `answers` after this has run.
  service.reply = (_, path) => answers[path];
});

/** Runs one of the trees over an older one; `seen` is the state when the callback ran. */
async function run(create: typeof employeeTree | typeof posTree, args: object = {}) {
  // An older tree under each key shows which of them an effect replaces.
  const old = { nodes: 'old' };
  const store = createStore([employee, pos], {
    employee: { employeeTree: old, nonSignedEmployeeTree: old },
    pos: { posTree: old },
  });
  const told: { answer: Envelope; seen: Json }[] = [];
  const note = (answer: Envelope) => told.push({ answer, seen: store.getState() });
  await store.dispatch(create({ sessionId: 's', ...args, onSuccess: note, onError: note }));
  // Holds for success and refusal alike: exactly one callback.
  expect(told).toHaveLength(1);
  return { ...told[0], state: store.getState() };
}

test('the employee tree lists units with their head counts, then employees by job number', async () => {
  const { answer, seen, state } = await run(employeeTree, { effectDate: 'today' });
  // A unit's count takes in the units below it: unit 1 has one employee of its own and two in unit
  // 3, which makes 3. The employee of unit 99 is counted nowhere.
  const org = (i: number, parentId: string | null, count: number) => {
    const { objectId, objectName } = units[i];
    return { id: `org-${objectId}`, name: objectName, parentId, type: 'org', data: units[i], count };
  };
  const emp = (i: number, parentId: string | null) => {
    const { pid, fullname } = employees[i];
    return { id: `emp-${pid}`, name: fullname, fullname, parentId, type: 'emp', data: employees[i] };
  };
  // Job numbers are ordered as text, so '10' comes before '9' and 'A1' follows. The two with '10'
  // keep the order of the answer, and those without a number come last. An orgId of 0 gives no
  // parent, but 99 gives 'org-99' although no such node exists.
  const nodes = [
    ...[org(0, null, 3), org(1, 'org-1', 2), org(2, 'org-2', 2), org(3, 'org-1', 0)],
    ...[emp(3, 'org-3'), emp(4, 'org-1'), emp(2, 'org-3'), emp(5, 'org-99'), emp(1, null), emp(0, null)],
  ];
  expect(answer).toEqual({ code: '2000', description: '', data: { nodes } });
  expect(seen.employee).toEqual({
    employeeTree: { nodes },
    nonSignedEmployeeTree: { nodes: 'old' },
    loadingEmployeeTree: false,
  });
  // The callback already saw the final state; nothing changes after it.
  expect(state).toEqual(seen);
  expect(service.posts).toEqual([
    { path: '/tree/primaryGet', body: { sessionId: 's', objectTypeId: 'org', effectDate: 'today' } },
    { path: '/employee/listGet', body: { sessionId: 's' } },
  ]);
});

// Ids are compared as text, so the number 42 excludes pid '42' and the text '7' excludes userId 7.
// A bare string in place of a list excludes nobody. Without '42' and 'b' just one employee is left
// under unit 1, so its count falls from 3 to 1.
test.each([
  { args: { excludedEmpIdList: [42, 'b'] }, left: ['c', 'd', 'null', 'none'], count: 1 },
  { args: { excludedEmpIdList: '42' }, left: ['b', 'c', '42', 'd', 'null', 'none'], count: 3 },
  {
    args: { indexKey: 'userId', excludedEmpIdList: ['7'] },
    left: ['8', '9', '10', 'undefined', 'undefined'],
    count: 2,
  },
])('employees left out by $args are counted nowhere', async ({ args, left, count }) => {
  const { nodes } = (await run(employeeTree, args)).answer.data;
  // The first four nodes are the units; employees follow.
  expect(nodes.slice(4).map(({ id }: Json) => id)).toEqual(left.map((id) => `emp-${id}`));
  expect(nodes[0].count).toBe(count);
});

// The value must be true itself: 1 still reads the plain list.
test.each([
  [true, '/employee/listGetWithUserId'],
  [1, '/employee/listGet'],
])('excludeNonUser %j reads %s', async (excludeNonUser, path) => {
  await run(employeeTree, { excludeNonUser });
  expect(service.posts[1].path).toBe(path);
});

// This tree neither sorts by job number nor reacts to excludeNonUser: the path stays the same, and
// effectDate is sent along.
test('the tree of employees without a signed contract keeps the order of the answer', async () => {
  const { state } = await run(employeeNonSignedTree, { effectDate: 'today', excludeNonUser: true });
  const { nodes } = state.employee.nonSignedEmployeeTree;
  expect(nodes.slice(4).map(({ data }: Json) => data)).toEqual(employees);
  expect(service.posts[1]).toEqual({
    path: '/laborContract/nonSignedListGet',
    body: { sessionId: 's', effectDate: 'today' },
  });
});

// Unit 1 and position 1 both have the id '1', so the id cannot tell nodes apart; six different
// uids for six nodes can. Numeric ids become text, and an orgId of 0 gives a null parent.
test('the position tree names every unit and every position by a uid of its own', async () => {
  const { answer, state } = await run(posTree, { effectDate: 'today' });
  const { nodes } = answer.data;
  expect(nodes.map(({ id, parentId, type, name }: Json) => [type, id, parentId, name])).toEqual([
    ['org', '1', null, 'A'],
    ['org', '2', '1', 'B'],
    ['org', '3', '2', 'C'],
    ['org', '4', '1', 'D'],
    ['pos', '1', '1', 'Boss'],
    ['pos', '9', null, 'Guest'],
  ]);
  expect(new Set(nodes.map(({ uid }: Json) => uid)).size).toBe(6);
  expect(state.pos).toEqual({ posTree: { nodes }, loadingPosTree: false });
  expect(service.posts).toEqual([
    { path: '/tree/primaryGet', body: { sessionId: 's', objectTypeId: 'org', effectDate: 'today' } },
    { path: '/pos/listGet', body: { sessionId: 's', orgId: null, effectDate: 'today' } },
  ]);
});

test.each([
  ['employeeTree', employeeTree, '/employee/listGet'],
  ['posTree', posTree, '/pos/listGet'],
])('%s: a refusal is told once and leaves the older tree', async (key, create, members) => {
  // The index is also the number of requests that went well: a refused tree stops after 1, refused
  // members after 2.
  for (const [i, path] of ['/tree/primaryGet', members].entries()) {
    const before = answers[path];
    answers[path] = refusal;
    service.posts = [];
    const { answer, state } = await run(create);
    const model = key === 'posTree' ? state.pos : state.employee;
    expect(answer).toEqual(refusal);
    expect(model[key]).toEqual({ nodes: 'old' });
    // The loading flag must be down after a refusal too; looking at the values avoids naming the
    // flag of each model.
    expect(Object.values(model)).toContain(false);
    expect(Object.values(model)).not.toContain(true);
    expect(service.posts).toHaveLength(i + 1);
    // Put back by hand, since `beforeEach` does not run between the rounds of this loop.
    answers[path] = before;
  }
});

test('missing lists are empty, and a unit below itself ends the count', async () => {
  answers['/employee/listGet'] = success(null);
  expect((await run(employeeTree)).answer.data.nodes.map(({ count }: Json) => count)).toEqual([0, 0, 0, 0]);

  answers['/tree/primaryGet'] = success(null);
  answers['/pos/listGet'] = success(null);
  expect((await run(posTree)).answer.data).toEqual({ nodes: [] });

  // Units 1 and 2 name each other as parent. Counting must still come to an end, and the result
  // holds both units and the one employee.
  answers['/tree/primaryGet'] = success({
    nodes: [
      { objectId: 1, parentObjectId: 2 },
      { objectId: 2, parentObjectId: 1 },
    ],
  });
  answers['/employee/listGet'] = success([{ pid: 'a', orgId: 1 }]);
  expect((await run(employeeTree)).answer.data.nodes).toHaveLength(3);
});
