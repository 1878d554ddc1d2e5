import type { Json } from '../envelope';
import type { Action, Effect, Model, Reducer } from './types';

interface Parts<S, E> {
  state: S;
  /** False for a model that is never cleared. */
  clear?: boolean;
  /** Beside `updateState` and `clear`. */
  reducers?: Record<string, Reducer<S>>;
  effects: E;
}

/** The reducer that merges an action's payload over the state, key by key. */
export const updateState = <S>(state: S, action: Action): S => ({ ...state, ...action.payload });

export function defineModel<
  const N extends string,
  S extends object,
  E extends Record<string, Effect<string, keyof S & string>>,
>(
  namespace: N,
  description: string | undefined,
  { state, clear = true, reducers, effects }: Parts<S, E>,
): Model<N, S, E> {
  const common: Record<string, Reducer<S>> = { updateState };
  if (clear) common.clear = () => ({ ...state });
  return { namespace, description, state, reducers: { ...common, ...reducers }, effects };
}

export type AnyModel = Model<string, Json, Record<string, Effect>>;
