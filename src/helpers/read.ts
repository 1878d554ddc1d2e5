import { type EffectAction, type Json, succeeded } from '@vorund/korvo-util';
import { getState, run } from '../store';
import { type Performance, perform } from './perform';

export const listOf = <Row>(data: Row[] | null): Row[] => (Array.isArray(data) ? data : []);

/** What an action reads; nothing after a failure, which the person is told. */
export const answerOf = async <D>(action: EffectAction<D>): Promise<D | undefined> =>
  (await perform({ action }))?.data;

/** The same for one record, with what the company keeps of the reading; a record that is gone is nothing too. */
export const readRecord = async <D>(performance: Performance<D>): Promise<NonNullable<D> | undefined> =>
  (await perform(performance))?.data ?? undefined;

export async function read<Row>(action: EffectAction<Row[]>): Promise<Row[] | undefined> {
  const answer = await perform({ action });
  return answer && listOf(answer.data);
}

/** The same, but nobody is told of a failure. */
export async function readQuietly<Row>(action: EffectAction<Row[]>): Promise<Row[] | undefined> {
  const answer = await run(action);
  return succeeded(answer) ? listOf(answer.data) : undefined;
}

/** After a failure, the rows that the store keeps of an earlier reading, if any. */
export async function readOrKept<Row>(action: EffectAction<Row[]>, keptIn: (state: Json) => Row[] | null) {
  const rows = await read(action);
  if (rows) return rows;
  const kept = keptIn(getState());
  return kept?.length ? kept : undefined;
}
