import { type Json, succeeded } from '../envelope';
import { type Words, words } from '../words';
import type { Effect, Flag, Operation, Options, Tools } from './types';

/** The payload fields of a plain effect: its operation's, unless the options name others. */
type Read<F extends string, O> =
  | (O extends { fields: infer Own extends string } ? Words<Own> : F)
  | (O extends { also: infer Own extends string } ? Words<Own> : never)
  | (O extends { self: Operation } | { manage: Operation } ? 'context' : never);

type Named<O> = O extends { flag: infer G extends Flag } ? G : undefined;

/** An effect that stores what it reads under a key of its model. */
export const load = <F extends string, K extends string, const O extends Options>(
  operation: Operation<F>,
  key: K,
  options?: O,
) => plain<Read<F, O>, K, Named<O>>(operation, key, options);

/** An effect whose answer reaches only the callbacks. */
export const act = <F extends string, const O extends Options>(operation: Operation<F>, options?: O) =>
  plain<Read<F, O>, never, Named<O>>(operation, undefined, options);

/** An effect with steps of its own. `fields` names its payload fields beside the callbacks. */
export const own = <F extends string, const O extends Pick<Options, 'flag'>>(
  fields: F,
  run: (tools: Tools<Record<Words<F>, Json>>) => Promise<void>,
  options?: O,
): Effect<Words<F>, never, Named<O>> => ({
  fields: words(fields) as Words<F>[],
  flag: options?.flag as Named<O>,
  run: run as Effect['run'],
});

/** Stands for an operation that no service offers: calling it fails before anything is sent. */
export const absent = <F extends string = never>(
  operation: string,
  fields = '' as F,
): Operation<'sessionId' | Words<F>> =>
  Object.assign(() => Promise.reject(new Error(`${operation} is not offered by any service`)), {
    operation,
    fields: ['sessionId', ...words(fields)] as ('sessionId' | Words<F>)[],
    offered: false as const,
  });

function plain<F extends string, K extends string, G extends Flag | undefined>(
  operation: Operation,
  key: K | undefined,
  options: Options = {},
): Effect<F, K, G> {
  const { flag, self, manage, also = '', sends, otherwise, unchecked, callbackFirst } = options;
  const fields = [
    ...(options.fields === undefined ? operation.fields : words(options.fields)),
    ...words(also),
    ...(self || manage ? ['context'] : []),
  ] as F[];
  const store =
    options.store ?? (key && ((data: Json) => ({ type: 'updateState', payload: { [key]: data } })));
  const chosen = (context: unknown) =>
    (context === 'self' ? self : context === 'manage' && manage) || operation;

  async function run({ payload, put, call, settle }: Tools) {
    const args = sends ? { ...payload, ...sends(payload) } : payload;
    const answer = await call(chosen(payload.context), args, { unchecked });
    const keep = () => {
      const { data = null } = answer;
      const action = store && succeeded(answer) && store(data || (otherwise ?? data), payload);
      if (action) put(action);
    };
    if (!callbackFirst) keep();
    settle(answer);
    if (callbackFirst) keep();
  }

  return { fields, operation, key, flag: flag as G, options, run };
}
