import type { EffectAction, Id } from '@vorund/korvo-util';
import type { FormTable } from '../../../components/form/formTable';
import { getDate, today } from '../../../helpers/dates';
import { isSameId } from '../../../helpers/idString';
import { read, readList } from '../../../helpers/read';
import { orderBy } from '../../../helpers/records';
import type { DatedEditor } from '../../../navigation/params/organisation';
import type { Field } from '../../../shared/records/FieldRows';
import type { Version } from '../../../shared/records/versions';

export interface DatedRecord extends Version {
  /** Of this version; the record itself has another. */
  id?: Id;
}

export interface Versions<R> {
  /** Begun, and not yet ended. */
  inForce: R[];
  /** Yet to begin, the next first. */
  ahead: R[];
  past: R[];
  all: R[];
}

type ActionType = DatedEditor<unknown>['actionType'];

/** What differs between the records that the company keeps by date. */
export interface DatedKind<R extends DatedRecord> {
  /** As in "添加部门". */
  nameOf(record: Partial<R>): string;
  read(id: Id | undefined): Promise<Versions<R> | undefined>;
  /** Without the dates. */
  fieldsOf(record: R): Field<R>[];
  pastTitle: string;
  changeBack(id: Id | undefined): EffectAction;
  editRoute:
    | 'OrgEdit'
    | 'OrgManagerEdit'
    | 'JobEdit'
    | 'PosEdit'
    | 'EnoSalaryRatifiedEdit'
    | 'EnoGeneralHistoryEdit';
  /** What the editor starts with, where that is not the version in force itself, or there may be none. */
  begin?(id: Id | undefined, record?: R): Partial<R>;
  /** `values` is what the form holds by now. */
  table(actionType: ActionType, record: Partial<R>, values: R): FormTable<R>;
  /** The service dates a new version itself, so a change sends no date. */
  send: Record<ActionType, (values: R, record: Partial<R>) => EffectAction>;
  remove?: { title: string; action(record: Partial<R>): EffectAction };
}

const dayOf = (date?: string) => getDate(date) ?? '';

/** A last day that lies ahead ends nothing yet. What another has followed on its last day is over. */
export function sortedByToday<R extends Version>(all: R[]): Versions<R> {
  const begun = all.filter(({ dateFrom }) => dayOf(dateFrom) <= today());
  const isOver = (version: R) => {
    const end = dayOf(version.dateTo);
    const isFollowed = () => begun.some((other) => other !== version && dayOf(other.dateFrom) >= end);
    return end !== '' && (end < today() || isFollowed());
  };
  return {
    inForce: begun.filter((version) => !isOver(version)),
    ahead: orderBy(all, 'dateFrom').filter((version) => !begun.includes(version)),
    past: begun.filter(isOver),
    all,
  };
}

/**
 * The same of a service that tells the current version by itself, too, and maybe with more in it. What has ended as a
 * whole is shown by its newest version.
 */
export async function readVersions<R extends DatedRecord>(
  current: EffectAction<R | null>,
  history: EffectAction<R[] | null>,
): Promise<Versions<R> | undefined> {
  const [answer, listed] = await Promise.all([read(current), readList(history)]);
  if (!answer || !listed) return;
  const { data } = answer;
  const versions = sortedByToday(listed.map((one) => (data && isSameId(one.id, data.id) ? data : one)));
  if (versions.inForce.length + versions.ahead.length > 0) return versions;
  const record = data ?? orderBy(listed, 'dateFrom', 'desc')[0];
  return { ...versions, inForce: record ? [record] : [] };
}

export async function readHistory<R extends Version>(
  history: EffectAction<R[] | null>,
): Promise<Versions<R> | undefined> {
  const all = await readList(history);
  return all && sortedByToday(all);
}
