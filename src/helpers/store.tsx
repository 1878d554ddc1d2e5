import * as basic from '@vorund/korvo-basic-model';
import * as exp from '@vorund/korvo-exp-model';
import * as hr from '@vorund/korvo-hr-model';
import * as payroll from '@vorund/korvo-payroll-model';
import * as time from '@vorund/korvo-time-model';
import {
  type AnyModel,
  createStoreApp,
  type EffectAction,
  type Envelope,
  type Model,
} from '@vorund/korvo-util';
import type { ReactNode } from 'react';
import { Provider, useSelector } from 'react-redux';
import { app, update } from './models';

/** The first model of a name keeps it, so the application's own come first. */
const models = [{ app, update }, basic, hr, exp, payroll, time].flatMap((index) =>
  Object.values<AnyModel>(index),
);

export const storeApp = createStoreApp({
  models,
  provide: (store, root: ReactNode) => () => <Provider store={store as never}>{root}</Provider>,
});

export const { dispatch, getState } = storeApp.getStore();

/** Runs an effect in the session that stands, and waits for its answer, whichever way it went. */
export const run = <D,>(action: EffectAction<D>): Promise<Envelope<D>> =>
  new Promise((resolve) => {
    const payload = { ...action.payload, onSuccess: resolve, onError: resolve } as Record<string, unknown>;
    if ('sessionId' in payload) payload.sessionId ??= getState().user.sessionId;
    dispatch({ ...action, payload });
  });

type Models = typeof basic & typeof hr & typeof exp & typeof payroll & typeof time;

/** What the store holds, as the models say. */
type State = {
  [K in keyof Models as Models[K] extends Model<infer N> ? N : never]: Models[K] extends Model<
    string,
    infer S
  >
    ? S
    : never;
};

/** What a screen shows of the store. */
export const useStore = <T,>(read: (state: State) => T): T => useSelector(read);
