import type { EffectAction } from '@vorund/korvo-util';
import { useState } from 'react';
import { noteChange } from '../../components/list/changes';
import { showAlert } from '../../components/showAlert';
import { whileBusy } from '../../components/toast';
import { isSameId } from '../../helpers/idString';
import { readList } from '../../helpers/read';
import { noteScreen } from '../../navigation/navigation';
import { dayOf, type Version } from '../../shared/records/versions';

const CHANGED = '其他人改过的内容已经更新，请核对后再保存';
const GONE = '其他人已更改这条记录，请返回查看';

/**
 * The record that a form starts with. What is saved replaces the whole, so `read` gives it once more before: what somebody
 * else has changed since it was opened would be taken back.
 */
export function useCurrentRecord<R extends object>(opened: R, read?: () => Promise<R | null | undefined>) {
  const [record, setRecord] = useState(opened);

  /** If the form shows something else by now, the person looks at that before saving. */
  async function isCurrent(isShown: (record: R) => boolean, busy: string) {
    if (!read) return true;
    const isStillHere = noteScreen();
    const now = await whileBusy(busy, read);
    if (now === undefined || !isStillHere()) return false;
    if (now && isShown(now)) return true;
    if (now) setRecord(now);
    noteChange();
    showAlert('记录已经变化', now ? CHANGED : GONE);
    return false;
  }

  return { record, isCurrent };
}

/** The `read` of one record of a list, if there is one already. */
export const fromList = <R extends Version>(list: EffectAction<R[] | null>, known?: R) =>
  known && (async () => findAgain(await readList(list), known));

/** One of several records as it is by now; null when it has gone, or another one has followed it. */
export function findAgain<R extends Version>(records: R[] | undefined, { id, dateTo }: Version) {
  const found = records?.find((record) => isSameId(record.id, id));
  return records && (found && dayOf(found.dateTo) === dayOf(dateTo) ? found : null);
}
