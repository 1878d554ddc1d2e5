import { type EffectAction, type Json, succeeded } from '@vorund/korvo-util';
import { type Performance, perform, writeAudit } from './perform';
import { getState, run } from './store';

/** An action, or one with what the company keeps of the reading. */
type Asked<D> = EffectAction<D> | Performance<D>;

interface Ways<Row> {
  /** Nobody is told of a failure. */
  isQuiet?: boolean;
  /** Where the store keeps the rows of an earlier reading. They serve after a failure. */
  kept?(state: Json): Row[] | null;
}

/** The rows of a service's answer. Null is an empty list, and what is no row is left out. */
export const listOf = <Row>(data: Row[] | null | undefined): Row[] =>
  Array.isArray(data) ? data.filter((row) => row != null) : [];

const performanceOf = <D>(asked: Asked<D>): Performance<D> => ('action' in asked ? asked : { action: asked });

/** What a service keeps of one thing; nothing when it is gone, or after a failure, which the person is told. */
export const readRecord = async <D>(asked: Asked<D>): Promise<NonNullable<D> | undefined> =>
  (await perform(performanceOf(asked)))?.data ?? undefined;

/** A list; nothing after a failure, which the person is told. */
export async function readList<Row>(
  asked: Asked<Row[]>,
  { isQuiet, kept }: Ways<Row> = {},
): Promise<Row[] | undefined> {
  const answer = await (isQuiet ? runQuietly(performanceOf(asked)) : perform(performanceOf(asked)));
  if (answer) return listOf(answer.data);
  const rows = listOf(kept?.(getState()));
  return rows.length ? rows : undefined;
}

async function runQuietly<D>({ action, audit }: Performance<D>) {
  if (audit) writeAudit(audit);
  const answer = await run(action);
  return succeeded(answer) ? answer : undefined;
}
