import type { Envelope, Json } from '../envelope';

/** One operation of a service client. `fields` names what it takes from its argument, in the order of the body. */
export interface Operation<F extends string = string> {
  (args?: Partial<Record<F, unknown>>): Promise<Envelope>;
  readonly operation: string;
  readonly fields: readonly F[];
  /** False where no service offers the operation. */
  readonly offered?: false;
}

export interface Action<P = Json> {
  type: string;
  payload?: P;
}

export interface Callbacks<D = Json> {
  onSuccess?(answer: Envelope<D>): void;
  onError?(answer: Envelope): void;
}

declare const answer: unique symbol;

/** An action that runs an effect. `D` is what its answer carries. */
export interface EffectAction<D = Json> extends Action<Callbacks<D> & Record<string, unknown>> {
  readonly [answer]?: D;
}

export type Reducer<S = Json> = (state: S, action: Action) => S;

/** What an effect works with. A type without a namespace addresses the effect's own model. */
export interface Tools<P = Record<string, Json>> {
  payload: P & Callbacks;
  put(action: Action): unknown;
  select<T>(read: (state: Json) => T): T;
  /** Waits for the next action of this type. */
  take(type: string): Promise<Action>;
  /** Calls an operation and runs the session check on its answer. */
  call(
    operation: Operation,
    args?: Record<string, unknown>,
    options?: { unchecked?: boolean },
  ): Promise<Envelope>;
  /** Hands the answer to `onSuccess` or `onError`. */
  settle(answer: Envelope): void;
}

/** The state key that is true while an effect runs, or the actions that switch it; false for an effect without one. */
export type Flag = string | false | ((on: boolean, payload: Record<string, Json>) => Action);

/**
 * `F` names the payload fields beside the callbacks, `K` the state key that a success stores into, `G` the flag where it
 * isn't the usual one of its model. The store switches the flag around `run` and reports what `run` throws.
 */
export interface Effect<
  F extends string = string,
  K extends string = string,
  G extends Flag | undefined = Flag | undefined,
> {
  readonly fields: readonly F[];
  readonly flag: G;
  readonly key?: K;
  /** What a plain effect calls; own effects have none. */
  readonly operation?: Operation;
  readonly options?: Options;
  run(tools: Tools): Promise<void>;
}

/** Where a plain effect differs from: flag on, call, session check, store the data, callback, flag off. */
export interface Options {
  flag?: Flag;
  /** Called instead when the payload's `context` is "self": people read their own data, which the session names. */
  self?: Operation;
  /** Called instead when the payload's `context` is "manage": somebody acts for an employee. */
  manage?: Operation;
  /** The payload fields, where they are not the operation's. */
  fields?: string;
  /** Payload fields beside the operation's, which never reach the service. */
  also?: string;
  /** What the operation takes beside the payload's fields, or in place of them. */
  sends?(payload: Record<string, Json>): Record<string, Json>;
  /** Switching the flag on also empties the stored key. */
  reset?: boolean;
  /** Stored when the answer has no data. */
  otherwise?: Json;
  /** The action that stores the data, where that is not the key's replacement. */
  store?(data: Json, payload: Record<string, Json>): Action | undefined;
  /** The callback runs before the store changes. */
  callbackFirst?: boolean;
  /** The answer says nothing about the session in the store. */
  unchecked?: boolean;
  /** The envelope of a thrown error, where it is not the shared one. */
  failureOf?(error: unknown): Envelope<null>;
}

export interface Model<
  N extends string = string,
  S extends object = Json,
  E extends Record<string, Effect> = Record<string, Effect>,
> {
  namespace: N;
  description?: string;
  state: S;
  reducers: Record<string, Reducer<S>>;
  effects: E;
}

export type AnyModel = Model<string, Json, Record<string, Effect>>;

/** Runs an effect, or a reducer. The promise of an effect settles when its run has ended; it never fails. */
type Dispatch = {
  (action: EffectAction): Promise<void>;
  (action: Action): unknown;
};

export interface Store {
  getState(): Json;
  dispatch: Dispatch;
  subscribe(listener: () => void): () => void;
  /** Takes in models that came later than the store. One whose namespace is taken is left out. */
  add(models: AnyModel[]): void;
}
