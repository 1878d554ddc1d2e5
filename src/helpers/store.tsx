import type * as basic from '@vorund/korvo-basic-model';
import { user } from '@vorund/korvo-basic-model/lib/user';
import type * as exp from '@vorund/korvo-exp-model';
import type * as hr from '@vorund/korvo-hr-model';
import type * as payroll from '@vorund/korvo-payroll-model';
import type * as time from '@vorund/korvo-time-model';
import {
  createStoreApp,
  type Effect,
  type EffectAction,
  type Envelope,
  type Model,
  ownerOf,
  SESSION_INVALID,
} from '@vorund/korvo-util';
import type { ReactNode } from 'react';
import { Provider, useSelector } from 'react-redux';
import { app, update } from './models';

/** What signing in needs. The other models come with the screens. */
const storeApp = createStoreApp({
  models: [app, update, user],
  provide: (store, root: ReactNode) => () => <Provider store={store as never}>{root}</Provider>,
});

export const startStore = storeApp.start;
export const { add: addModels, dispatch, getState } = storeApp.getStore();

/** Whom the client works for: the person, in one company and one role. */
export const currentOwner = () => ownerOf(getState());

let owner = currentOwner();
/** Counts the sessions, companies and roles. Returning to a former one counts as another. */
let begun = 0;
storeApp.getStore().subscribe(() => {
  if (owner === currentOwner()) return;
  owner = currentOwner();
  begun++;
});

/** Tells whether the session that stands now has come to an end since; its company or its role, too, unless any will do. */
function sessionWatch(inAnyRole = false) {
  const { sessionId, session } = getState().user;
  const mine = begun;
  const isBound = Boolean(session?.roleId) && !inAnyRole;
  return () => Boolean(sessionId) && (getState().user.sessionId !== sessionId || (isBound && begun !== mine));
}

/**
 * Waits for work of the present session. If that ends first the promise never settles, so that what a screen was about
 * to do next does not happen to the next person.
 */
export function inSession<T>(work: Promise<T>): Promise<T> {
  const hasEnded = sessionWatch();
  return new Promise((resolve, reject) => {
    work.then(
      (result) => hasEnded() || resolve(result),
      (error) => hasEnded() || reject(error),
    );
  });
}

/** Makes one for each session, company and role, so that nothing waits for the work of a former one. */
export function perSession<T>(make: () => T): () => T {
  let madeFor = -1;
  let made: T;
  return () => {
    if (madeFor !== begun) made = make();
    madeFor = begun;
    return made;
  };
}

export const wait = (ms: number) => inSession(new Promise<void>((resolve) => setTimeout(resolve, ms)));

/**
 * Runs an effect, and gives its answer, be it a failure. The promise never settles if the session ends meanwhile,
 * unless this very answer tells of that, nor if there is no session for an effect that needs one.
 */
export const run = <D,>(action: EffectAction<D>): Promise<Envelope<D>> =>
  new Promise((resolve) => {
    // Reading the session itself may bring another role, which must not discard the answer.
    const hasEnded = sessionWatch(action.type === 'user/getSession');
    const settle = (answer: Envelope<D>) => {
      const tellsOfTheEnd = answer.code === SESSION_INVALID && !getState().user.sessionId;
      if (tellsOfTheEnd || !hasEnded()) resolve(answer);
    };
    const payload = { ...action.payload, onSuccess: settle, onError: settle } as Record<string, unknown>;
    if ('sessionId' in payload) {
      payload.sessionId ??= getState().user.sessionId;
      if (!payload.sessionId) return;
    }
    dispatch({ ...action, payload });
  });

type Models = typeof basic & typeof hr & typeof exp & typeof payroll & typeof time;

/** What is read from a service may be null; what the model alone fills never is, unless it says so. */
type StateOf<S, E> = {
  [K in keyof S]: K extends KeysRead<E> ? S[K] | null : S[K];
};
type KeysRead<E> = { [N in keyof E]: E[N] extends Effect<string, infer K> ? K : never }[keyof E];

/** What the store holds, as the models say. */
type State = {
  [K in keyof Models as Models[K] extends Model<infer N> ? N : never]: Models[K] extends Model<
    string,
    infer S,
    infer E
  >
    ? StateOf<S, E>
    : never;
};

/** What a screen shows of the store. */
export const useStore = <T,>(read: (state: State) => T): T => useSelector(read);
