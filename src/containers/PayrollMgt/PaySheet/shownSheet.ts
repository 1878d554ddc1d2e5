import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { PaySheetCache } from '@vorund/korvo-payroll-model/lib/paySheetCacheState';
import type { CacheSnapshot, PayRow } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { getStorage, type Id, isToldAlike } from '@vorund/korvo-util';
import { isSameId } from '../../../helpers/idString';
import { listOf } from '../../../helpers/records';
import { nameOfSession } from '../../../helpers/session';
import { dispatch, getState, useStore } from '../../../helpers/store';
import { valuesOf } from './payRows';

type OpenSheet = PaySheetCache['openData'];

export const getSheet = (): OpenSheet => getState().paySheetCache.openData;

const rowOf = (rows: PayRow[], enoId?: Id) => rows.find((row) => isSameId(row.enoId, enoId));

export const getRow = (enoId?: Id) => rowOf(listOf(getSheet().payRows), enoId);

/** What stands in the open sheet, for every screen that shows some of it. */
export const useSheet = () => useStore(({ paySheetCache }) => paySheetCache.openData);

/** The sheet that a screen shows. */
let shown: { id?: Id } | undefined;

export const isShown = (id?: Id) => shown !== undefined && isSameId(shown.id, id);

export function keep(id: Id | undefined, openData: OpenSheet) {
  if (isShown(id)) dispatch(payroll.paySheetCacheUpdateState({ openData }));
}

export const keepRows = (id: Id | undefined, change: (rows: PayRow[]) => PayRow[]) =>
  keep(id, { ...getSheet(), payRows: change(listOf(getSheet().payRows)) });

/** Has the store keep a sheet for as long as it is shown: it may have thousands of rows. */
export function showSheet(id?: Id) {
  const mine = { id };
  shown = mine;
  keep(id, {});
  return () => {
    // Another one may have been opened before this one was out of sight.
    if (shown !== mine) return;
    keep(id, {});
    shown = undefined;
  };
}

/** Notes an unsaved change of somebody's pay, as the service tells it now: it may keep what was typed in another form. */
export function noteUnsaved(id: Id | undefined, enoId?: Id, typed: string[] = []) {
  const { unsaved } = getSheet();
  const [key, row] = [String(enoId), getRow(enoId)];
  const now = row && valuesOf(row);
  const values = now && { ...unsaved?.[key], ...Object.fromEntries(typed.map((name) => [name, now[name]])) };
  keep(id, { ...getSheet(), unsaved: { ...unsaved, [key]: values } });
}

/** Forgets what was changed of somebody's pay, once they have been added or removed: no reading will have it. */
export function forgetUnsaved(id: Id | undefined, enoIds: (Id | undefined)[]) {
  const others = { ...getSheet().unsaved };
  for (const enoId of enoIds) delete others[String(enoId)];
  keep(id, { ...getSheet(), unsaved: others });
}

/** Whether a reading of the sheet has all those unsaved changes. */
export function hasUnsaved(unsaved: OpenSheet['unsaved'], { payRows }: CacheSnapshot) {
  const rows = listOf(payRows);
  return Object.entries(unsaved ?? {}).every(([enoId, values]) => {
    const row = rowOf(rows, enoId);
    if (!row || !values) return !row && !values;
    const now = valuesOf(row);
    return isToldAlike({ ...now, ...values }, now);
  });
}

/** Kept on the phone: the service has the unsaved changes also after the client is loaded anew. */
const editsKey = (id?: Id) => `${nameOfSession(getState().user.sessionId)}-editedPaySheet-${id}`;

/** Notes whether closing the sheet would lose something from now on. */
export function noteEdited(id?: Id, isEdited = true) {
  keep(id, { ...getSheet(), isEdited, ...(!isEdited && { unsaved: undefined }) });
  if (isEdited) getStorage().setItemAsync(editsKey(id), 'yes');
  else getStorage().removeItemAsync(editsKey(id));
}

/** After a look at somebody's pay, leaving the sheet asks whether to save it, even without a change. */
export const noteSeen = (id?: Id) => keep(id, { ...getSheet(), isEdited: true });

/** Notes that the changes are not to be saved, though the service still has them. */
export const noteDeclined = (id?: Id) => void getStorage().setItemAsync(editsKey(id), 'declined');

const noteOf = (id?: Id) =>
  getStorage()
    .getItemAsync(editsKey(id))
    .catch(() => null);

export const wasEdited = async (id?: Id) => (await noteOf(id)) === 'yes';
export const wasDeclined = async (id?: Id) => (await noteOf(id)) === 'declined';
