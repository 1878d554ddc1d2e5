import type { EffectAction, Id } from '@vorund/korvo-util';
import type { FormTable } from '../../../components/form/formTable';
import { read, readList } from '../../../helpers/read';
import { orderBy } from '../../../helpers/records';
import type { DatedEditor } from '../../../navigation/params/organisation';
import type { Field } from '../../../shared/records/FieldRows';
import { isInForce, type Version } from '../../../shared/records/versions';

export interface DatedRecord extends Version {
  /** Of this version; the record itself has another. */
  id?: Id;
}

export interface Versions<R> {
  inForce: R[];
  /** With those in force. */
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

/**
 * The version in force and all others, which services tell apart. What has ended, or has yet to begin, is shown by its
 * newest version.
 */
export async function readVersions<R extends Version>(
  current: EffectAction<R | null>,
  history: EffectAction<R[] | null>,
): Promise<Versions<R> | undefined> {
  const [answer, all] = await Promise.all([read(current), readList(history)]);
  if (!answer || !all) return;
  const record = answer.data ?? orderBy(all, 'dateFrom', 'desc')[0];
  return { inForce: record ? [record] : [], all };
}

/** The same of a service that gives all versions in one list. */
export async function readHistory<R extends Version>(
  history: EffectAction<R[] | null>,
): Promise<Versions<R> | undefined> {
  const all = await readList(history);
  return all && { inForce: all.filter(isInForce), all };
}
