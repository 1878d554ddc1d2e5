import { type EffectAction, type Envelope, type Json, succeeded } from '@vorund/korvo-util';
import { showErrorToast, whileBusy } from '../components/toast';
import { writeAudit } from './audit';
import type { Performance } from './perform';
import { listOf } from './records';
import { getState, run } from './store';

/** An action, or one with what the company keeps of the reading. */
export type Asked<D> = EffectAction<D> | Pick<Performance<D>, 'action' | 'audit' | 'busy'>;

interface Telling {
  /** Nobody is told of a failure. */
  isQuiet?: boolean;
}

interface Ways<Row extends object> extends Telling {
  /** Where the store keeps the rows of an earlier reading. They serve after a failure. */
  kept?(state: Json): Row[] | null;
}

/** What a service answers; nothing after a failure, which the person is told. */
export async function read<D>(asked: Asked<D>, { isQuiet }: Telling = {}): Promise<Envelope<D> | undefined> {
  const { action, audit, busy } = 'action' in asked ? asked : { action: asked };
  if (audit) writeAudit(audit);
  const answer = await whileBusy(busy, () => run(action));
  if (succeeded(answer)) return answer;
  if (!isQuiet) showErrorToast(answer);
}

/** What a service keeps of one thing; nothing when it is gone, or after a failure, which the person is told. */
export const readRecord = async <D>(asked: Asked<D>): Promise<NonNullable<D> | undefined> =>
  (await read(asked))?.data ?? undefined;

/** The same of what may not have been written down yet: that is no failure, but an empty record. */
export async function readRecordSoFar<D extends object>(
  asked: Asked<D | null>,
): Promise<Partial<D> | undefined> {
  const answer = await read(asked);
  return answer && (answer.data ?? {});
}

/** A list; nothing after a failure, which the person is told. */
export async function readList<Row extends object>(
  asked: Asked<Row[] | null>,
  { isQuiet, kept }: Ways<Row> = {},
): Promise<Row[] | undefined> {
  const answer = await read(asked, { isQuiet });
  if (answer) return listOf(answer.data);
  const rows = listOf(kept?.(getState()));
  return rows.length ? rows : undefined;
}
