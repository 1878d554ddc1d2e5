import type { Json } from '../envelope';
import type { Action, Effect, Model, Reducer } from './types';

interface Parts<S, E> {
  state: S;
  /** Beside `updateState` and `clear`, which every model has. */
  reducers?: Record<string, Reducer<S>>;
  effects: E;
}

/** The reducer that merges an action's payload over the state, key by key. */
export const updateState = <S>(state: S, action: Action): S => ({ ...state, ...action.payload });

export function defineModel<
  const N extends string,
  S extends object,
  E extends Record<string, Effect<string, keyof S & string>>,
>(namespace: N, description: string | undefined, { state, reducers, effects }: Parts<S, E>): Model<N, S, E> {
  const clear = () => ({ ...state });
  return { namespace, description, state, reducers: { updateState, clear, ...reducers }, effects };
}

export type AnyModel = Model<string, Json, Record<string, Effect>>;
