import { configureStore, type Middleware, Tuple } from '@reduxjs/toolkit';
import type { Json } from '../envelope';
import { ownerOf, resetForNewOwner } from './owner';
import { type EffectEntry, runEffect } from './runEffect';
import type { Action, AnyModel, Reducer, Store } from './types';

interface Options<Root, App> {
  initialState?: Json;
  models: AnyModel[];
  /** Puts the store around the root element; the store itself knows no view library. */
  provide(store: Store, root: Root): App;
}

const ADD = 'store/add';

export function createStoreApp<Root, App>({ initialState = {}, models, provide }: Options<Root, App>) {
  const store = createStore(models, initialState);
  return { start: (root: Root) => provide(store, root), getStore: () => store };
}

export function createStore(models: AnyModel[], initialState: Json = {}): Store {
  const registered: AnyModel[] = [];
  const reducers = new Map<string, [string, Reducer]>();
  const effects = new Map<string, EffectEntry>();

  /** The first model of a name keeps it. Gives the states that the new ones begin with. */
  function register(later: AnyModel[]): Json {
    const states: Json = {};
    for (const { namespace, state, ...model } of later) {
      if (registered.some((one) => one.namespace === namespace)) continue;
      registered.push({ namespace, state, ...model });
      states[namespace] = state;
      const types: EffectEntry['types'] = {};
      for (const name in { ...model.reducers, ...model.effects }) types[name] = `${namespace}/${name}`;
      for (const name in model.reducers) reducers.set(types[name], [namespace, model.reducers[name]]);
      for (const name in model.effects) {
        effects.set(types[name], { effect: model.effects[name], types, initial: state });
      }
    }
    return states;
  }

  function reduce(state: Json, action: Action): Json {
    if (action.type === ADD) return { ...state, ...action.payload };
    const target = reducers.get(action.type);
    if (!target) return state;
    const [namespace, reducer] = target;
    const slice = reducer(state[namespace], action);
    if (slice === state[namespace]) return state;
    const next = { ...state, [namespace]: slice };
    return namespace === 'user' && ownerOf(next) !== ownerOf(state)
      ? resetForNewOwner(state, next, registered)
      : next;
  }

  const waiting = new Map<string, ((action: Action) => void)[]>();
  const take = (type: string) =>
    new Promise<Action>((resolve) => waiting.set(type, [...(waiting.get(type) ?? []), resolve]));

  const runEffects: Middleware = (api) => (next) => (action) => {
    const { type } = action as Action;
    const takers = waiting.get(type);
    waiting.delete(type);
    const entry = effects.get(type);
    const result = entry ? runEffect(api as Store, take, entry, action as Action) : next(action);
    for (const resolve of takers ?? []) resolve(action as Action);
    return result;
  };

  const store = configureStore({
    reducer: reduce as never,
    preloadedState: { ...register(models), ...initialState },
    middleware: () => new Tuple(runEffects),
    devTools: false,
  });
  const add = (later: AnyModel[]) => void store.dispatch({ type: ADD, payload: register(later) });
  return { ...(store as Omit<Store, 'add'>), add };
}
