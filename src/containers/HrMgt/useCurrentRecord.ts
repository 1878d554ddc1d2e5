import type { EffectAction } from '@vorund/korvo-util';
import { useId, useState } from 'react';
import { noteChange } from '../../components/list/changes';
import { showAlert } from '../../components/showAlert';
import { whileBusy } from '../../components/toast';
import { isSameId } from '../../helpers/idString';
import { type Performance, type Pressed, perform } from '../../helpers/perform';
import { readList } from '../../helpers/read';
import { whilePerforming } from '../../helpers/underway';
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
  const screen = useId();

  /** What the form would take back is shown in it first, for the person to look at. */
  async function isCurrent(keeps: (record: R) => boolean, { busy, isStillHere }: Pressed) {
    const now = read && (await whileBusy(busy, read));
    if (!read || (now && keeps(now))) return true;
    if (now === undefined) return false;
    const isMerged = now && isStillHere();
    if (isMerged) setRecord(now);
    noteChange();
    showAlert(isStillHere() ? '记录已经变化' : '未保存：记录已经变化', isMerged ? CHANGED : GONE);
    return false;
  }

  /** Saves, also for who has left the form meanwhile. */
  function save(keeps: (record: R) => boolean, performance: Performance) {
    const pressed = { ...performance, isStillHere: noteScreen() };
    return whilePerforming(
      async () => (await isCurrent(keeps, pressed)) && perform(pressed, screen),
      pressed.isStillHere,
    );
  }

  return { record, save };
}

/** The `read` of one record of a list, if there is one already. */
export const fromList = <R extends Version>(list: EffectAction<R[] | null>, known?: R) =>
  known && (async () => findAgain(await readList(list), known));

/** One of several records as it is by now; null when it has gone, or another one has followed it. */
export function findAgain<R extends Version>(records: R[] | undefined, { id, dateTo }: Version) {
  const found = records?.find((record) => isSameId(record.id, id));
  return records && (found && dayOf(found.dateTo) === dayOf(dateTo) ? found : null);
}
