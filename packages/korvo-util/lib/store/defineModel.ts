import { capitalize } from '../capitalize';
import type { Json } from '../envelope';
import type { Action, Effect, Flag, Model, Reducer } from './types';

/**
 * What a flag is named after that no row names: the key that the effect fills (`loadingJobList`), the effect itself
 * (`loadingSplit`), or the model and the effect (`loadingTimeAskQuery`).
 */
type Naming = 'key' | 'effect' | 'model' | 'none';

interface Parts<S, E, R> {
  /** Flags need no mention here: they start false. */
  state: S;
  flags?: R;
  /** The flags that `state` leaves out enter it only when their effects first run. */
  lateFlags?: boolean;
  /** False for a model that is never cleared. */
  clear?: boolean;
  /** Beside `updateState` and `clear`. */
  reducers?: Record<string, Reducer<NoInfer<S>>>;
  effects: E;
}

type FlagOf<
  N extends string,
  Name extends string,
  E extends Effect,
  R extends Naming,
> = E['flag'] extends undefined
  ? {
      key: `loading${Capitalize<NonNullable<E['key']>>}`;
      effect: `loading${Capitalize<Name>}`;
      model: `loading${Capitalize<N>}${Capitalize<Name>}`;
      none: never;
    }[R]
  : Extract<E['flag'], string>;

type Flags<N extends string, E extends Record<string, Effect>, R extends Naming> = {
  [G in { [Name in keyof E & string]: FlagOf<N, Name, E[Name], R> }[keyof E & string]]?: boolean;
};

/** The reducer that merges an action's payload over the state, key by key. */
export const updateState = <S>(state: S, action: Action): S => ({ ...state, ...action.payload });

export function defineModel<
  const N extends string,
  S extends object,
  E extends Record<string, Effect<string, keyof S & string>>,
  const R extends Naming = 'key',
>(
  namespace: N,
  description: string | undefined,
  { state, flags, lateFlags, clear = true, reducers, effects }: Parts<S, E, R>,
): Model<N, S & Flags<N, E, R>, E> {
  const initial: Json = { ...state };
  const named: Record<string, Effect> = {};
  for (const [name, effect] of Object.entries<Effect>(effects)) {
    const flag = flagOf(namespace, name, effect, flags);
    named[name] = { ...effect, flag };
    if (typeof flag === 'string' && !lateFlags && !(flag in initial)) initial[flag] = false;
  }
  const common: Record<string, Reducer> = { updateState };
  if (clear) common.clear = () => ({ ...initial });
  return {
    namespace,
    description,
    state: initial,
    reducers: { ...common, ...reducers },
    effects: named as E,
  };
}

function flagOf(
  namespace: string,
  name: string,
  { flag, key }: Effect,
  naming: Naming = 'key',
): Flag | undefined {
  if (flag !== undefined) return flag;
  if (naming === 'effect') return `loading${capitalize(name)}`;
  if (naming === 'model') return `loading${capitalize(namespace)}${capitalize(name)}`;
  return naming === 'key' && key ? `loading${capitalize(key)}` : undefined;
}
