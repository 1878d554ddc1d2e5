import { createActions, createStore } from '@vorund/korvo-util';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { memoryHistory } from '../lib/memoryHistory';
import { router } from '../lib/router';

const actions = createActions({ router });

let store: ReturnType<typeof createStore>;
const state = () => store.getState().router;
const open = (location: string) =>
  store.dispatch(actions.routerTo({ newTab: true, location, tab: { title: location } }));
const locations = () =>
  state().tabs.map(({ history }: { history: { entries: string[] } }) => history.entries);

beforeEach(() => {
  store = createStore([router]);
});
afterEach(() => vi.unstubAllGlobals());

test('a location opens a tab, or returns to the tab of its path', async () => {
  await open('/a?x=1');
  await open('/b');
  const [a, b] = state().tabs;
  expect(state().activeTabKey).toBe(b.key);
  await open('/a?x=2#top');
  expect(state().activeTabKey).toBe(a.key);
  expect(locations()).toEqual([['/a?x=2#top'], ['/b']]);
  expect(state().historyMetadatas).toEqual([
    { key: a.key, index: 0, entries: ['/a?x=1'] },
    { key: b.key, index: 0, entries: ['/b'] },
  ]);
});

test('without a new tab, the given history moves', async () => {
  const history = memoryHistory('/');
  await store.dispatch(actions.routerTo({ history, location: '/a' }));
  await store.dispatch(actions.routerTo({ history, location: '/b', replace: true }));
  expect(history).toMatchObject({ entries: ['/', '/b'], index: 1 });
  expect(state()).toEqual(router.state);
});

test.each([
  { name: 'the first, which is on show', active: 0, closed: 0, shown: 1 },
  { name: 'another', active: 2, closed: 0, shown: 2 },
  { name: 'one that is not there', active: 1, closed: 9, shown: 1 },
])('closing $name leaves the right tab on show', async ({ active, closed, shown }) => {
  for (const location of ['/0', '/1', '/2']) await open(location);
  const keys: string[] = state().tabs.map(({ key }: { key: string }) => key);
  store.dispatch({ type: 'router/changeTab', payload: { key: keys[active] } });
  store.dispatch({ type: 'router/closeTab', payload: { key: keys[closed] ?? 'none' } });
  expect(state().activeTabKey).toBe(keys[shown]);
  expect(state().tabs).toHaveLength(closed in keys ? 2 : 3);

  for (const key of keys) store.dispatch({ type: 'router/closeTab', payload: { key } });
  expect(state().activeTabKey).toBeNull();
});

test('a host with storage keeps a copy of the tabs', async () => {
  const kept = new Map<string, string>();
  vi.stubGlobal('localStorage', { setItem: (key: string, value: string) => kept.set(key, value) });
  await open('/a');
  const [{ key }] = state().tabs;
  const copy = JSON.parse(kept.get('router:HR') ?? '');
  expect(copy).toMatchObject({ activeTabKey: key, tabs: [{ key, rootLocation: '/a' }] });

  kept.clear();
  store.dispatch({ type: 'router/setTabEdited', payload: { key, edited: 'true' } });
  expect(state().tabs[0].edited).toBe(false);
  store.dispatch({ type: 'router/setTabEdited', payload: { key, edited: true } });
  expect(state().tabs[0].edited).toBe(true);
  expect(kept.size).toBe(0);
});
