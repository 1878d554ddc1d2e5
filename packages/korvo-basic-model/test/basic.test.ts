import { createActions, createStore, type Envelope, type Json } from '@vorund/korvo-util';
import { beforeEach, expect, test } from 'vitest';
import { fakeService } from '../../test/fakeService';
import { basic } from '../lib/basic';
import { codeTableNames } from '../lib/tableNames';

const service = fakeService();
const actions = createActions({ basic });

let store: ReturnType<typeof createStore>;
let told: [string, Envelope][];
const callbacks = {
  onSuccess: (answer: Envelope) => told.push(['success', answer]),
  onError: (answer: Envelope) => told.push(['error', answer]),
};

beforeEach(() => {
  store = createStore([basic]);
  told = [];
  service.posts = [];
});

const rows = [{ id: 1, name: '男' }];
const refusal = { code: '3001', description: 'no', data: null };
const serverError = '服务器发生错误，请检查服务器。';

test.each([
  { name: 'rows', reply: { code: '2000', data: rows }, known: { data: rows }, code: '2000' },
  { name: 'no data', reply: { code: '2000' } as Envelope, known: { data: [] }, code: '2000' },
  {
    name: 'a refusal',
    reply: refusal,
    known: { data: [], errorCode: '3001', errorMsg: 'no' },
    code: '3001',
  },
  {
    name: 'a broken service',
    reply: () => new Response('', { status: 500 }),
    known: { data: [], errorCode: 500, errorMsg: expect.objectContaining({ message: serverError }) },
    code: 500,
  },
  {
    name: 'no network',
    reply: new Error('unreachable'),
    known: { data: [], errorMsg: expect.any(Error) },
    code: '-1000',
  },
])('the store knows how a table was read: $name', async ({ reply, known, code }) => {
  const before = { data: [{ id: 0, name: 'old' }] };
  store.dispatch(actions.basicUpdateState({ dic: { dic_gender: before, other: before }, code: {} }));
  service.reply = reply;
  const reading = store.dispatch(
    actions.basicDicRowsGet({ sessionId: 's', tableName: 'dic_gender', ...callbacks }),
  );
  expect(store.getState().basic.dic.dic_gender).toEqual({ data: [], loading: true });
  await reading;
  expect(store.getState().basic).toMatchObject({ code: {}, dic: { other: before } });
  expect(store.getState().basic.dic.dic_gender).toEqual({ ...known, loading: false });
  expect(told).toMatchObject([[code === '2000' ? 'success' : 'error', { code }]]);

  await store.dispatch(actions.basicCodeRowsGet({ sessionId: 's', tableName: 'code_bank_type' }));
  expect(store.getState().basic.code.code_bank_type).toEqual({ ...known, loading: false });
});

test('all tables are read one after another, whatever becomes of one', async () => {
  const before = { data: rows };
  store.dispatch(actions.basicUpdateState({ code: { code_school: before } }));
  let underWay = 0;
  service.reply = async ({ tableName }) => {
    expect(++underWay).toBe(1);
    await Promise.resolve();
    underWay--;
    if (tableName === 'code_school') throw new Error('unreachable');
    return tableName === 'code_major' ? refusal : { code: '2000', data: [{ id: tableName, name: '' }] };
  };
  const reading = store.dispatch(actions.basicFetchAllCode({ sessionId: 's', ...callbacks }));
  expect(store.getState().basic.loadingAllCode).toBe(true);
  await reading;

  const { code, loadingAllCode } = store.getState().basic;
  expect(loadingAllCode).toBe(false);
  expect(service.posts.map(({ body }) => body)).toEqual(
    codeTableNames.map((tableName) => ({ sessionId: 's', tableName, allRows: 1 })),
  );
  expect(code.code_major).toEqual({ data: [], errorCode: '3001', errorMsg: 'no' });
  expect(code.code_school).toBe(before);
  expect(code.code_provider).toEqual({ data: [{ id: 'code_provider', name: '' }] });
  expect(told).toEqual([]);
});

const files = [{ path: 'a', operation: 'ADD' }, { path: 'b' }];
const classes = { tableName: 'dic_element_class' };
const dispatch = (action: Json) => store.dispatch(action);

test.each([
  ['base classes', () => actions.basicElementBaseClassListGet({}), { tableName: 'dic_element_base_class' }],
  ['classes', () => actions.basicElementClassListGet({}), { ...classes, filter: '' }],
  [
    'classes of a base class',
    () => actions.basicElementClassListGet({ elementBaseClassId: 7 }),
    { ...classes, filter: "element_base_class_id=='7'" },
  ],
  [
    'classes of an id that would change the filter',
    () => actions.basicElementClassListGet({ elementBaseClassId: "7' || '1'=='1" }),
    { ...classes, filter: "element_base_class_id=='7 || 1==1'" },
  ],
  [
    'files to delete',
    () => actions.basicFilesDelete({ files }),
    {
      files: [
        { path: 'a', operation: 'Delete' },
        { path: 'b', operation: 'Delete' },
      ],
    },
  ],
])('what the service is asked for %s', async (_, action, body) => {
  service.reply = { code: '2000', data: [] };
  await dispatch(action());
  expect(service.posts[0].body).toEqual(body);
  expect(files[0].operation).toBe('ADD');
});
