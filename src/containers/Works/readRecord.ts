import { type Performance, perform } from '../../helpers/perform';

/** What an action reads; nothing after a failure, which the person has then read. */
export async function readRecord<D>(performance: Performance<D>): Promise<NonNullable<D> | undefined> {
  const answer = await perform(performance);
  return answer?.data ?? undefined;
}
