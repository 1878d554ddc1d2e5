import { type Action, defineModel, type Json, own, updateState } from '@vorund/korvo-util';
import { v4 as uuid } from 'uuid';
import { type MemoryHistory, memoryHistory } from './memoryHistory';

interface Tab {
  key: string;
  tab: Json;
  rootLocation: string;
  closable: true;
  history: MemoryHistory;
  edited?: boolean;
}

interface State {
  activeTabKey: string | null;
  tabs: Tab[];
  historyMetadatas: { key: string; index: number; entries: string[] }[];
}

const state: State = { activeTabKey: null, tabs: [], historyMetadatas: [] };

/** An embedding host may provide both; a phone provides neither. */
const host = globalThis as {
  CONFIG?: { PRODUCT_ID?: unknown };
  localStorage?: { setItem(key: string, value: string): void };
};

/** A reducer that leaves a copy of the new state in the host's storage. */
function stored(name: string, reduce: (state: State, action: Action) => State) {
  return (state: State, action: Action): State => {
    const next = reduce(state, action);
    if (next === state || !host.localStorage) return next;
    const productId = host.CONFIG?.PRODUCT_ID;
    const key = `router:${typeof productId === 'string' ? productId : 'HR'}`;
    const text = JSON.stringify(next);
    host.localStorage.setItem(key, text);
    console.log(`[@vorund/korvo-basic-model/lib/router][${name}] localStorage setItem ${key}`, text);
    return next;
  };
}

const pathName = (location: string) => location.split(/[?#]/)[0];

export const router = defineModel('router', '页签路由控制', {
  state,
  reducers: {
    updateState: stored('updateState', updateState),
    addTab: stored('addTab', (state, { payload: { tab, rootLocation } }) => {
      const key = uuid();
      const history = memoryHistory(rootLocation);
      const { index, entries } = history;
      return {
        activeTabKey: key,
        tabs: [...state.tabs, { key, tab, rootLocation, closable: true, history }],
        historyMetadatas: [...state.historyMetadatas, { key, index, entries: [...entries] }],
      };
    }),
    changeTab: stored('changeTab', (state, { payload }) => ({ ...state, activeTabKey: payload.key })),
    closeTab: stored('closeTab', (state, { payload: { key } }) => {
      const tabs = state.tabs.filter((tab) => tab.key !== key);
      if (tabs.length === state.tabs.length) return state;
      return {
        ...state,
        tabs,
        activeTabKey: state.activeTabKey === key ? (tabs[0]?.key ?? null) : state.activeTabKey,
      };
    }),
    setTabEdited: (state, { payload: { key, edited } }) =>
      state.tabs.some((tab) => tab.key === key)
        ? {
            ...state,
            tabs: state.tabs.map((tab) => (tab.key === key ? { ...tab, edited: edited === true } : tab)),
          }
        : state,
  },
  effects: {
    to: own('history replace location newTab tab', async ({ payload, put, select }) => {
      const { history, replace = false, location, newTab = false, tab } = payload;
      if (newTab !== true) {
        if (replace) history.replace(location);
        else history.push(location);
        return;
      }
      const open = select(({ router }) => router.tabs as Tab[]).find(
        ({ rootLocation }) => pathName(rootLocation) === pathName(location),
      );
      if (!open) {
        put({ type: 'addTab', payload: { tab, rootLocation: location } });
        return;
      }
      put({ type: 'changeTab', payload: { key: open.key } });
      open.history.replace?.(location);
    }),
  },
});
