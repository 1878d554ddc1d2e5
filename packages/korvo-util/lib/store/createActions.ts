import { capitalize } from '../capitalize';
import type { Json } from '../envelope';
import type { Action, AnyModel, Callbacks, Effect, EffectAction, Model } from './types';

type Models = Record<string, AnyModel>;
type Union<M> = M[keyof M];
type Intersection<U> = (U extends unknown ? (u: U) => void : never) extends (i: infer I) => void ? I : never;

/** What a success carries: the type of the state key that it is stored under. A service may leave it null. */
type Answer<S, K> = [K] extends [never] ? Json : K extends keyof S ? NonNullable<S[K]> | null : Json;

type Creators<M> =
  M extends Model<infer N, infer S, infer E>
    ? {
        [K in keyof E & string as `${N}${Capitalize<K>}`]: E[K] extends Effect<infer F, infer Key>
          ? (args?: { [P in F]?: unknown } & Callbacks<Answer<S, Key>>) => EffectAction<Answer<S, Key>>
          : never;
      } & { [K in `${N}UpdateState`]: (state?: Partial<S>) => Action<Partial<S>> }
    : never;

type Actions<M extends Models> = Intersection<Union<{ [N in keyof M]: Creators<M[N]> }>>;

/**
 * One creator for each effect (`job/list` has `jobList`), which carries exactly the fields that the effect
 * reads, and one `<namespace>UpdateState` for each model.
 */
export function createActions<M extends Models>(models: M): Actions<M> {
  const creators: Record<string, (args?: Json) => Action> = {};
  for (const { namespace, effects } of Object.values(models)) {
    for (const [name, { fields }] of Object.entries(effects)) {
      const type = `${namespace}/${name}`;
      const members = [...fields, 'onSuccess', 'onError'];
      creators[namespace + capitalize(name)] = (args = {}) => ({
        type,
        payload: Object.fromEntries(members.map((member) => [member, args[member]])),
      });
    }
    creators[`${namespace}UpdateState`] = (payload) => ({ type: `${namespace}/updateState`, payload });
  }
  return creators as Actions<M>;
}
