import type { EffectAction, Id } from '@vorund/korvo-util';
import type { FormTable } from '../../../components/form/formTable';
import { isSameId } from '../../../helpers/idString';
import { read, readList } from '../../../helpers/read';
import type { DatedEditor } from '../../../navigation/params/organisation';
import type { Field } from '../../../shared/records/FieldRows';
import type { Version } from '../../../shared/records/versions';

type ActionType = DatedEditor<unknown>['actionType'];

/** What differs between the records that the company keeps by date. */
export interface DatedKind<R extends Version> {
  /** As in "添加部门". */
  nameOf(record: Partial<R>): string;
  read(id: Id | undefined): Promise<R[] | undefined>;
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
  /**
   * What the editor starts with, where that is not the version in force itself, or there may be none. Other records stay
   * in sight when they have ended.
   */
  begin?(id: Id | undefined, record?: R): Partial<R>;
  /** `values` is what the form holds by now. */
  table(actionType: ActionType, record: Partial<R>, values: R): FormTable<R>;
  /** The service dates a new version itself, so a change sends no date. */
  send: Record<ActionType, (values: R, record: Partial<R>) => EffectAction>;
  remove?: { title: string; action(record: Partial<R>): EffectAction };
}

/** All versions, of a service that tells the current one by itself, too, and maybe with more in it. */
export async function readVersions<R extends Version>(
  current: EffectAction<R | null>,
  history: EffectAction<R[] | null>,
): Promise<R[] | undefined> {
  const [answer, all] = await Promise.all([read(current), readList(history)]);
  if (!answer || !all) return;
  const { data } = answer;
  if (!data) return all;
  return [data, ...all.filter(({ id }) => !isSameId(id, data.id))];
}
