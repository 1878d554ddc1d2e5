import { type Envelope, type Json, succeeded } from '../envelope';
import { handleError } from '../errors';
import { checkSession } from '../session';
import { ownerOf } from './owner';
import type { Action, Effect, Store, Tools } from './types';

export interface EffectEntry {
  effect: Effect;
  /** The full action types of the effect's own model, by the names that effects use. */
  types: Record<string, string>;
  /** The model's initial state. */
  initial: Json;
}

/** One run of an effect: flag on, the effect's own steps, flag off. What they throw reaches `onError`. */
export async function runEffect(
  { getState, dispatch }: Pick<Store, 'getState' | 'dispatch'>,
  take: Tools['take'],
  { effect, types, initial }: EffectEntry,
  action: Action,
): Promise<void> {
  const payload = action.payload ?? {};
  const owner = ownerOf(getState());
  let late = false;
  let failed = false;

  const send = ({ type, payload }: Action) => dispatch({ type: types[type] ?? type, payload });

  /** A failure is told once, even when telling it fails. */
  const onError = (answer: Envelope) => {
    if (failed) return;
    failed = true;
    payload.onError?.(answer);
  };

  const tools: Tools = {
    payload,
    take,
    select: (read) => read(getState()),
    // What was asked for another person, company or role neither enters the store nor ends the session in it.
    put: (next) => (late ? undefined : send(next)),
    async call(operation, args = payload, { unchecked } = {}) {
      const answer = await operation(args);
      // A server on the way may answer in its own JSON, or with null.
      if (answer?.code == null) throw new Error();
      const current = getState().user?.sessionId;
      late ||= Boolean(args.sessionId) && ownerOf(getState()) !== owner;
      const foreign = args.sessionId && current && args.sessionId !== current;
      if (!unchecked && !foreign) checkSession(answer.code, tools.put);
      return answer;
    },
    settle({ code, description, data }) {
      const answer = { code, description, data };
      if (succeeded(answer)) payload.onSuccess?.(answer);
      else onError(answer);
    },
  };

  const { flag, key, options } = effect;
  const switchFlag = (on: boolean) => {
    if (typeof flag === 'function') send(flag(on, payload));
    else if (flag)
      send({
        type: 'updateState',
        payload: { ...(on && options?.reset && key && { [key]: initial[key] }), [flag]: on },
      });
  };

  switchFlag(true);
  try {
    await effect.run(tools);
  } catch (error) {
    handleError(error, onError, options?.failureOf);
  }
  switchFlag(false);
}
