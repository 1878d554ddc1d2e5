import { createStore, defineModel, load, type Operation } from '@vorund/korvo-util';

const RUNS = 200_000;

const answer = Promise.resolve({ code: '2000', description: 'ok', data: [] });
const list: Operation<'sessionId'> = Object.assign(() => answer, {
  operation: 'list',
  fields: ['sessionId' as const],
});
const thing = defineModel('thing', undefined, {
  state: { things: [], loading: false },
  effects: { list: load(list, 'things', { flag: 'loading' }) },
});
const { dispatch } = createStore([thing]);

/** The same changes as the effect makes, dispatched by hand. */
async function byHand() {
  const put = (payload: object) => dispatch({ type: 'thing/updateState', payload });
  put({ loading: true });
  const { data } = await list();
  put({ things: data });
  put({ loading: false });
}

async function time(run: () => Promise<unknown>) {
  const begun = performance.now();
  for (let i = 0; i < RUNS; i++) await run();
  return ((performance.now() - begun) / RUNS) * 1000;
}

async function bench() {
  const effect = () => dispatch({ type: 'thing/list', payload: { sessionId: 's' } });
  await time(byHand);
  await time(effect);
  console.log(JSON.stringify({ is: await time(effect), floor: await time(byHand) }));
}

void bench();
