import type { EffectAction } from '@vorund/korvo-util';
import { isSameId } from '../../helpers/idString';
import { readList } from '../../helpers/read';
import { dayOf, type Version } from '../../shared/records/versions';

/** One of several records as it is by now; null when it has gone, or another one has followed it. */
export function findAgain<R extends Version>(records: R[] | undefined, { id, dateTo }: Version) {
  const found = records?.find((record) => isSameId(record.id, id));
  return records && (found && dayOf(found.dateTo) === dayOf(dateTo) ? found : null);
}

/** The `read` of an editor for one record of a list. Nothing while it is added. */
export const fromList = <R extends Version>(list: EffectAction<R[] | null>, opened?: R) =>
  opened && (async () => findAgain(await readList(list), opened));
