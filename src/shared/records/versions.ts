import { askBefore, offer } from '../../components/ask';
import { getDate, today } from '../../helpers/dates';

/** One of several states of a record, each with its time. */
export interface Version {
  dateFrom?: string;
  /** Absent while the version is in force. */
  dateTo?: string;
}

export const currentOf = <V extends Version>(versions: V[]) => versions.find(({ dateTo }) => !dateTo);

/** Where all have ended, the newest of them, which stands first. */
export const latestOf = <V extends Version>(versions: V[]) => currentOf(versions) ?? versions.at(0);

export const isInForce = ({ dateTo }: Version) => !dateTo;
export const hasEnded = ({ dateFrom, dateTo }: Version) => Boolean(dateFrom && dateTo);

interface Changes {
  /** The version that a new one would follow. It may have ended already. */
  current?: Version;
  edit(): void;
  /** Begins a new version today. */
  change(): void;
  /** Brings the version before back. */
  changeBack(): void;
}

/** The first day of the newest, which may lie ahead. */
const newestDay = (versions: Version[]) =>
  versions
    .map(({ dateFrom }) => getDate(dateFrom) ?? '')
    .sort()
    .at(-1) ?? '';

/** A version that began today, or has yet to begin, is corrected and not followed by another. */
const canChange = (versions: Version[], current?: Version) =>
  (getDate(current?.dateFrom) ?? today()) < today() && newestDay(versions) <= today();

const canChangeBack = (versions: Version[]) => versions.length > 1;

/** Whether a menu would offer nothing but editing. */
export const onlyEdits = (versions: Version[], current?: Version) =>
  !canChange(versions, current) && !canChangeBack(versions);

/** What can be done with a record that is kept by date. */
export const offerChanges = (
  versions: Version[],
  { current = currentOf(versions), edit, change, changeBack }: Changes,
) =>
  offer(
    { text: '编辑', does: edit },
    canChange(versions, current) && { text: '变更', does: change },
    canChangeBack(versions) && {
      text: '变更撤销',
      isDanger: true,
      // It need not be what was entered last.
      does: () => askBefore('撤销', `${newestDay(versions)} 开始的记录`, changeBack),
    },
  );

/** From when to when a version was in force. */
export const periodOf = ({ dateFrom, dateTo }: Version, joint = ' 至 ') =>
  (getDate(dateFrom) ?? '') + joint + (getDate(dateTo) ?? '');
