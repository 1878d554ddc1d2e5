import type { EffectAction } from '@vorund/korvo-util';
import { askBefore, offer } from '../../components/ask';
import { today } from '../../helpers/dates';
import { isSameId } from '../../helpers/idString';
import { type Performance, perform } from '../../helpers/perform';
import { readThenSend } from './readThenSend';
import { currentOf, dayOf, type Version } from './versions';

interface Changes {
  /** The version that a new one would follow. It may have ended already. */
  current?: Version;
  /** All versions as they are by now. */
  read(): Promise<Version[] | undefined>;
  edit(): void;
  /** Begins a new version today. */
  change(): void;
  /** Brings the version before back. */
  changeBack: EffectAction;
  /** Sends that, where more follows. */
  send?(performance: Performance): Promise<unknown>;
}

/** The first day of the newest, which may lie ahead. */
const newestDay = (versions: Version[]) =>
  versions
    .map(({ dateFrom }) => dayOf(dateFrom))
    .sort()
    .at(-1) ?? '';

/** A version that began today, or has yet to begin, is corrected and not followed by another. */
const canChange = (versions: Version[], current?: Version) =>
  (dayOf(current?.dateFrom) || today()) < today() && newestDay(versions) <= today();

const canChangeBack = (versions: Version[]) => versions.length > 1;

/** Whether a menu would offer nothing but editing. */
export const onlyEdits = (versions: Version[], current?: Version) =>
  !canChange(versions, current) && !canChangeBack(versions);

/** The service withdraws the newest version. It must still be the one that the person was asked about. */
function withdraw(versions: Version[], { read, changeBack, send = perform }: Changes) {
  const day = newestDay(versions);
  const newest = versions.find(({ dateFrom }) => dayOf(dateFrom) === day);
  // A colleague may have begun another one on the same day.
  const isStill = (now: Version[]) =>
    newestDay(now) === day && now.some(({ id }) => isSameId(id, newest?.id));
  return readThenSend({
    busy: '正在撤销',
    read,
    decide: (now) => (isStill(now) ? changeBack : `${day} 开始的记录已被撤销或更改`),
    send,
  });
}

/** What can be done with a record that is kept by date. */
export const offerChanges = (versions: Version[], changes: Changes) => {
  const { current = currentOf(versions), edit, change } = changes;
  return offer(
    { text: '编辑', does: edit },
    canChange(versions, current) && { text: '变更', does: change },
    canChangeBack(versions) && {
      text: '变更撤销',
      isDanger: true,
      // It need not be what was entered last.
      does: () =>
        askBefore('撤销', `${newestDay(versions)} 开始的记录`, () => void withdraw(versions, changes)),
    },
  );
};
