import { type Json, succeeded } from '../envelope';
import type { Effect, Operation, Options, Tools } from './types';

type Flag = Effect['flag'];

/** The payload fields of a plain effect: its operation's, unless the options name others. */
type Read<F extends string, O> =
  | (O extends { fields: infer Own extends string } ? Words<Own> : F)
  | (O extends { also: infer Own extends string } ? Words<Own> : never)
  | (O extends { context: object } ? 'context' : never);

/** An effect that stores what it reads under a key of its model. */
export const load = <F extends string, K extends string, const O extends Options>(
  operation: Operation<F>,
  key: K,
  flag?: Flag,
  options?: O,
) => plain<Read<F, O>, K>(operation, key, flag, options);

/** An effect whose answer reaches only the callbacks. */
export const act = <F extends string, const O extends Options>(
  operation: Operation<F>,
  flag?: Flag,
  options?: O,
) => plain<Read<F, O>, never>(operation, undefined, flag, options);

/** An effect with steps of its own. `fields` names its payload fields beside the callbacks. */
export const own = <F extends string>(
  fields: F,
  run: (tools: Tools<Record<Words<F>, Json>>) => Promise<void>,
  flag?: Flag,
): Effect<Words<F>, never> => ({ fields: words(fields), flag, run: run as Effect['run'] });

/** Stands for an operation that no service offers: calling it fails before anything is sent. */
export const absent = <F extends string = never>(
  operation: string,
  fields = '' as F,
): Operation<'sessionId' | Words<F>> =>
  Object.assign(() => Promise.reject(new Error(`${operation} is not offered by any service`)), {
    operation,
    fields: ['sessionId' as const, ...words(fields)],
    offered: false as const,
  });

/** The words of a text, as a type. */
export type Words<T extends string> = T extends `${infer Head} ${infer Tail}`
  ? Head | Words<Tail>
  : T extends ''
    ? never
    : T;

export const words = <T extends string>(text: T) => text.split(' ').filter(Boolean) as Words<T>[];

function plain<F extends string, K extends string>(
  operation: Operation,
  key: K | undefined,
  flag: Flag,
  options: Options = {},
): Effect<F, K> {
  const { context, also = '', sends, otherwise, unchecked, callbackFirst, tells } = options;
  const fields = [
    ...(options.fields === undefined ? operation.fields : words(options.fields)),
    ...words(also),
    ...(context ? ['context'] : []),
  ] as F[];
  const store =
    options.store ?? (key && ((data: Json) => ({ type: 'updateState', payload: { [key]: data } })));

  async function run({ payload, put, call, settle }: Tools) {
    const args = { ...payload, ...sends?.(payload) };
    const answer = await call(context?.[payload.context] ?? operation, args, { unchecked });
    const keep = () => {
      const action = store && succeeded(answer) && store(answer.data || (otherwise ?? answer.data), payload);
      if (action) put(action);
    };
    if (!callbackFirst) keep();
    settle(answer, tells?.(payload));
    if (callbackFirst) keep();
  }

  return { fields, operation, key, flag, options, run };
}
