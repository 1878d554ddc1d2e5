/*
 * Drives the effects of the system model through a real store and a fake service, looking at three
 * things: the requests sent, the state left behind, and the callback with the state it found. Most
 * cases start from older values, to show whether a failure keeps them or clears them. `answers`
 * sets replies by path, and `beforeEach` gives each test a new store and empty records.
 */
import { createActions, createStore, type Envelope, type Json } from '@vorund/korvo-util';
import { beforeEach, expect, test } from 'vitest';
import { fakeService } from '../../test/fakeService';
import { system } from '../lib/system';

const service = fakeService();
const actions = createActions({ system });

const ok = (data: Json): Envelope => ({ code: '2000', description: 'ok', data });
const refusal: Envelope = { code: '3001', description: 'no', data: null };

/** Answers by path, or by path and option id. */
const answers = (table: Record<string, Envelope | Error>) => {
  // A path alone wins over a path with an option id. An Error in the table is thrown, which stands
  // for a request that got no answer.
  service.reply = ({ optionId }, path) => {
    const answer = table[path] ?? table[`${path} ${optionId}`];
    if (answer instanceof Error) throw answer;
    return answer;
  };
};

let store: ReturnType<typeof createStore>;
/** The callbacks called, with the state that each of them found. */
let told: { callback: string; answer: Envelope; found: Json }[];
/**
 * Reads the store anew on each call, so `found` holds the state at the moment of the callback, not
 * the final one.
 */
const state = () => store.getState().system;
const callbacks = {
  onSuccess: (answer: Envelope) => told.push({ callback: 'onSuccess', answer, found: state() }),
  onError: (answer: Envelope) => told.push({ callback: 'onError', answer, found: state() }),
};

beforeEach(() => {
  store = createStore([system]);
  told = [];
  service.posts = [];
});

// Rows already stored belong to another table, so a refusal or a lost connection must empty both
// lists instead of keeping { id: 1 }.
test.each([
  ['rows', ok([{ id: 2 }]), [{ id: 2 }]],
  ['a refusal', refusal, []],
  ['no network', new Error('unreachable'), []],
])('the rows of one code table never stay for another: %s', async (_, reply, rows) => {
  store.dispatch(actions.systemUpdateState({ codeRows: [{ id: 1 }], stdCodeRows: [{ id: 1 }] }));
  service.reply = reply;
  await store.dispatch(actions.systemCodeRows({ sessionId: 's', tableName: 't' }));
  await store.dispatch(actions.systemStdCodeRows({ sessionId: 's', tableName: 't' }));
  expect(state()).toMatchObject({ codeRows: rows, stdCodeRows: rows, loadingCodeRows: false });
});

// The number is that of the requests: a refused location ends the effect before the Wi-Fi list is
// asked for, a refused list comes after both.
test.each([
  ['both reads', {}, 2, 'onSuccess'],
  ['a refused location', { '/sys/locationGet': refusal }, 1, 'onError'],
  ['a refused Wi-Fi list', { '/sys/locationWifiListGet': refusal }, 2, 'onError'],
])('a location is stored with its Wi-Fi list or not at all: %s', async (_, fault, posts, callback) => {
  // `fault` is spread last so that it replaces the good answer for its path.
  answers({ '/sys/locationGet': ok({ id: 'l' }), '/sys/locationWifiListGet': ok([{ id: 'w' }]), ...fault });
  await store.dispatch(actions.systemLocationAndLocWifisGet({ sessionId: 's', locId: 'l', ...callbacks }));

  const joined = { location: { id: 'l' }, locWifis: [{ id: 'w' }] };
  expect(service.posts.map(({ body }) => body)).toEqual(
    [
      { sessionId: 's', id: 'l' },
      { sessionId: 's', locId: 'l' },
    ].slice(0, posts),
  );
  const succeeds = callback === 'onSuccess';
  const answer = succeeds ? { code: '2000', description: null, data: joined } : refusal;
  // On success the flag is already down when the callback runs; on failure it is still up and
  // drops afterwards.
  expect(told).toMatchObject([{ callback, answer, found: { loadingLocationAndLocWifis: !succeeds } }]);
  expect(state()).toMatchObject({
    locationAndLocWifis: succeeds ? joined : null,
    loadingLocationAndLocWifis: false,
  });
});

/**
 * The first two keys hold a path, a space and an option id, the form that `answers` looks up,
 * since one path serves many options.
 */
const SYS = '/sys/optionValueGet profile';
const DOMAIN = '/sys/domainOptionValueGet default_pay_sheet_id';
const SHEET = '/paySheet/get';
const stored = { domainOptions: { old: 1 }, sysOptions: { old: 1 }, defaultPaySheet: { id: 'old' } };
const read = {
  domainOptions: { default_pay_sheet_id: 'sheet' },
  sysOptions: { profile: 1 },
  defaultPaySheet: { id: 'sheet' },
};

// The number counts requests, and null data means that nothing is merged. Reads run in order, so a
// failure at the system option stops after 1, at the domain option after 2, at the pay sheet after
// 3. An unset option, answered with undefined, is stored as null and asks for no pay sheet, hence
// 2.
test.each([
  ['all read', {}, 3, read],
  [
    'no default pay sheet, which is known from then on',
    { [DOMAIN]: ok(undefined) },
    2,
    { ...read, domainOptions: { default_pay_sheet_id: null }, defaultPaySheet: null },
  ],
  ['a refused option', { [DOMAIN]: refusal }, 2, null],
  ['a failed option', { [SYS]: new Error('unreachable') }, 1, null],
  ['a refused pay sheet', { [SHEET]: refusal }, 3, null],
])('a batch of options is merged whole or not at all: %s', async (_, fault, posts, data) => {
  store.dispatch(actions.systemUpdateState(stored));
  answers({ [SYS]: ok(1), [DOMAIN]: ok('sheet'), [SHEET]: ok({ id: 'sheet' }), ...fault });
  // The item of type 'user' has no read, so these three items make two requests, and the pay sheet
  // is the third.
  const optionItemList = [
    { optionId: 'profile', type: 'sys' },
    { optionId: 'other', type: 'user' },
    { optionId: 'default_pay_sheet_id', type: 'domain' },
  ];
  await store.dispatch(actions.systemOptionValueBatchGet({ sessionId: 's', optionItemList, ...callbacks }));

  expect(service.posts).toHaveLength(posts);
  // Read values are laid over the stored maps, so `old` survives a success too, whereas the pay
  // sheet is replaced.
  const merged = data && {
    domainOptions: { old: 1, ...data.domainOptions },
    sysOptions: { old: 1, ...data.sysOptions },
    defaultPaySheet: data.defaultPaySheet,
  };
  expect(state()).toMatchObject({ ...(merged ?? stored), loadingOptions: false });
  const success = { answer: { code: '2000', description: null, data }, found: { loadingOptions: false } };
  expect(told).toMatchObject([data ? { callback: 'onSuccess', ...success } : { callback: 'onError' }]);
});

// The option is stored and onSuccess is called in all three cases. A refused pay sheet leaves {
// id: 'old' }, and so does an option that names no sheet, even though the service would have
// answered with a new one.
test.each([
  ['default_pay_sheet_id', ok({ id: 'new' }), { id: 'new' }],
  ['default_pay_sheet_id', refusal, { id: 'old' }],
  ['pos_management_model', ok({ id: 'new' }), { id: 'old' }],
])('setting %s stores it, and the pay sheet that it names', async (optionId, sheet, defaultPaySheet) => {
  store.dispatch(actions.systemUpdateState(stored));
  answers({ [`/sys/domainOptionValueSet ${optionId}`]: ok(null), [SHEET]: sheet });
  await store.dispatch(actions.systemDomainOptionSet({ sessionId: 's', optionId, value: 'v', ...callbacks }));
  expect(state()).toMatchObject({ domainOptions: { old: 1, [optionId]: 'v' }, defaultPaySheet });
  expect(told).toMatchObject([{ callback: 'onSuccess', answer: ok(null) }]);
});

test('single options enter their own map, as read or as sent', async () => {
  // The reply is 7 for reads and writes alike, so c being 1 shows that a write stores what was
  // sent.
  service.reply = ok(7);
  await store.dispatch(actions.systemDomainOption({ sessionId: 's', optionId: 'a' }));
  await store.dispatch(actions.systemSysOption({ sessionId: 's', optionId: 'b' }));
  await store.dispatch(actions.systemSysOptionSet({ sessionId: 's', optionId: 'c', value: 1 }));
  expect(state()).toMatchObject({ domainOptions: { a: 7 }, sysOptions: { b: 7, c: 1 } });
});
