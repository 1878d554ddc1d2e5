import * as basic from '@vorund/korvo-basic-model';
import * as exp from '@vorund/korvo-exp-model';
import * as hr from '@vorund/korvo-hr-model';
import * as payroll from '@vorund/korvo-payroll-model';
import * as time from '@vorund/korvo-time-model';
import {
  type AnyModel,
  capitalize,
  createActions,
  createStore,
  type Effect,
  type Envelope,
} from '@vorund/korvo-util';
import * as apis from '@vorund/korvo-ws-api';
import { expect, test } from 'vitest';
import { fakeService } from './fakeService';

const models: AnyModel[] = [basic, hr, exp, payroll, time].flatMap((index) => Object.values(index));
const withPlainEffects = models.filter(({ effects }) =>
  Object.values(effects).some(({ operation }) => operation),
);

/** The operations that post their fields as they are. */
const plain = new Set<unknown>(Object.values(apis).flatMap((api) => Object.values(api)));
const service = fakeService();

const OUTCOMES: Record<string, { reply: Envelope | Error; fails?: string }> = {
  success: { reply: { code: '2000', description: 'ok', data: [{ id: 1 }] } },
  refusal: { reply: { code: '3001', description: 'no', data: null }, fails: '3001' },
  'a lost session': { reply: { code: '4000', description: 'gone', data: null }, fails: '4000' },
  'no network': { reply: new Error('unreachable'), fails: '-1000' },
};

/** What a row calls: its own operation, and the one of each `context`. */
const calls = ({ operation, options: { self, manage } = {} }: Effect) =>
  Object.entries({ none: operation, self, manage }).filter(([, called]) => called);

test.each(withPlainEffects.map((model) => [model.namespace, model] as const))(
  '%s: what its plain effects post, store, flag and tell',
  async (_, model) => {
    for (const [name, effect] of Object.entries(model.effects)) {
      for (const [context, operation] of calls(effect)) {
        for (const outcome of Object.keys(OUTCOMES)) {
          await check(model, name, context, operation as NonNullable<typeof operation>, outcome);
        }
      }
    }
  },
);

async function check(
  model: AnyModel,
  name: string,
  context: string,
  operation: NonNullable<Effect['operation']>,
  outcome: string,
) {
  const { namespace, state: initial } = model;
  const { fields, key, flag, options = {} } = model.effects[name];
  const where = `${outcome} of ${namespace}/${name}, context ${context}`;
  const { reply, fails } = OUTCOMES[outcome];
  Object.assign(service, { reply, posts: [] });

  const store = createStore([model]);
  const flags: boolean[] = [];
  store.subscribe(() => typeof flag === 'string' && flags.push(store.getState()[namespace][flag]));

  const told: [string, Envelope][] = [];
  const create = (createActions({ model }) as unknown as Record<string, (args: object) => { type: string }>)[
    namespace + capitalize(name)
  ];
  const args = Object.fromEntries(fields.map((field) => [field, `a ${field}`]));
  const action = create({
    ...args,
    context,
    notAField: 1,
    onSuccess: (answer: Envelope) => told.push(['success', answer]),
    onError: (answer: Envelope) => told.push(['error', answer]),
  });
  await store.dispatch(action);

  const offered = operation.offered !== false;
  if (!offered) expect(service.posts, where).toEqual([]);
  else if (plain.has(operation)) {
    const given = { ...args, ...options.sends?.({ ...args, context }) };
    const sent = operation.fields.filter((field) => field in given);
    expect(service.posts, where).toHaveLength(1);
    expect(service.posts[0].body, where).toEqual(
      Object.fromEntries(sent.map((field) => [field, given[field]])),
    );
    expect(service.posts[0].path.replaceAll('/', '').toLowerCase(), where).toBe(
      operation.operation.replace('_', '').toLowerCase(),
    );
  }

  const succeeds = offered && !fails;
  expect(
    told.map(([callback]) => callback),
    where,
  ).toEqual([succeeds ? 'success' : 'error']);
  if (!options.failureOf) {
    expect(told[0][1].code, where).toBe(offered ? (fails ?? '2000') : '-9999');
  }

  const after = store.getState()[namespace];
  if (key && !options.store) expect(after[key], where).toEqual(succeeds ? [{ id: 1 }] : initial[key]);
  if (typeof flag === 'string') {
    expect(flags, where).toContain(true);
    expect(after[flag], where).toBe(false);
  }
}
