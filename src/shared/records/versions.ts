import type { Id } from '@vorund/korvo-util';
import { getDate, today } from '../../helpers/dates';
import { orderBy } from '../../helpers/records';

/** One of several states of a record, each with its time. */
export interface Version {
  /** Of this version; the record itself may have another. */
  id?: Id;
  dateFrom?: string;
  /** Absent while the version is in force. */
  dateTo?: string;
}

export const dayOf = (date?: string) => getDate(date) ?? '';

/**
 * What is in force, what has yet to begin (the next first), and what is over. A last day that lies ahead ends nothing yet,
 * unless a version without one has begun.
 */
export function sortedByToday<V extends Version>(versions: V[]) {
  const begun = versions.filter(({ dateFrom }) => dayOf(dateFrom) <= today());
  const isReplaced = begun.some(({ dateTo }) => !dateTo);
  const isOver = ({ dateTo }: V) => Boolean(dateTo) && (isReplaced || dayOf(dateTo) < today());
  return {
    // Of several, the newest is the one.
    inForce: orderBy(
      begun.filter((version) => !isOver(version)),
      'dateFrom',
      'desc',
    ),
    ahead: orderBy(versions, 'dateFrom').filter((version) => !begun.includes(version)),
    past: orderBy(begun.filter(isOver), 'dateFrom', 'desc'),
  };
}

/** The version in force, or else the next. */
export function currentOf<V extends Version>(versions: V[]): V | undefined {
  const { inForce, ahead } = sortedByToday(versions);
  return inForce[0] ?? ahead[0];
}

/** Where all have ended, the newest of them. */
export const latestOf = <V extends Version>(versions: V[]) =>
  currentOf(versions) ?? sortedByToday(versions).past[0];

/** Accounts, and what an employment is assigned to, are stopped and taken up again: they have no last day while in use. */
export const isInUse = ({ dateTo }: Version) => !dateTo;
export const hasEnded = ({ dateFrom, dateTo }: Version) => Boolean(dateFrom && dateTo);

/** From when to when a version was in force. */
export const periodOf = ({ dateFrom, dateTo }: Version, joint = ' 至 ') =>
  (getDate(dateFrom) ?? '') + joint + (getDate(dateTo) ?? '');
