import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { PaySheetCache } from '@vorund/korvo-payroll-model/lib/paySheetCacheState';
import type { PayRow } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { getStorage, type Id, isToldAlike } from '@vorund/korvo-util';
import { isSameId } from '../../../helpers/idString';
import { listOf } from '../../../helpers/records';
import { dispatch, getState, useStore } from '../../../helpers/store';
import { keptValue } from './payValues';

type OpenSheet = PaySheetCache['openData'];

/** What stands in the open sheet, for every screen that shows some of it. */
export const useSheet = () => useStore(({ paySheetCache }) => paySheetCache.openData);

/** The sheet that a screen shows. */
let shown: { id?: Id } | undefined;

export const isShown = (id?: Id) => shown !== undefined && isSameId(shown.id, id);

/** What is shown of a sheet. */
export const getSheet = (id?: Id): OpenSheet => (isShown(id) ? getState().paySheetCache.openData : {});

export const getRow = (id: Id | undefined, enoId?: Id) =>
  listOf(getSheet(id).payRows).find((row) => isSameId(row.enoId, enoId));

export function keep(id: Id | undefined, openData: OpenSheet) {
  if (isShown(id)) dispatch(payroll.paySheetCacheUpdateState({ openData }));
}

export const keepRows = (id: Id | undefined, change: (rows: PayRow[]) => PayRow[]) =>
  keep(id, { ...getSheet(id), payRows: change(listOf(getSheet(id).payRows)) });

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

/** Kept on the phone for the person in this company: the service has the unsaved changes also in their next session. */
function editsKey(id?: Id) {
  const { userId, cid } = getState().user.session ?? {};
  return `editedPaySheet-${userId}-${cid}-${id}`;
}

/** What was changed here and is not saved yet: "employee/element/column", or "employee" for who was added or removed. */
const editsOf = (id?: Id): Promise<string[]> =>
  getStorage()
    .getItemAsync(editsKey(id))
    .then((kept) => JSON.parse(kept ?? '[]'))
    .catch(() => []);

export const wasEdited = async (id?: Id) => (await editsOf(id)).length > 0;

export async function noteEdits(id: Id | undefined, edits: string[]) {
  keep(id, { ...getSheet(id), isEdited: true });
  getStorage().setItemAsync(editsKey(id), JSON.stringify([...(await editsOf(id)), ...edits]));
}

/** Once they are saved or dropped. */
export function forgetEdits(id?: Id) {
  keep(id, { ...getSheet(id), isEdited: false });
  getStorage().removeItemAsync(editsKey(id));
}

/** After a look at somebody's pay, leaving the sheet asks whether to save it, even without a change. */
export const noteSeen = (id?: Id) => keep(id, { ...getSheet(id), isEdited: true });

type Rows = OpenSheet['payRows'];

/** Whether a reading has what was changed here as it was shown, except for the changes that were `made` just now. */
export async function hasEdits(id: Id | undefined, shown: Rows, now: Rows, made: string[] = []) {
  if (!shown) return true;
  const [before, after] = [shown, listOf(now)].map(
    (rows) => new Map(rows.map((row) => [String(row.enoId), row])),
  );
  const edits = (await editsOf(id)).filter((edit) => !made.includes(edit));
  return edits.every((edit) => {
    const [enoId, code, name] = edit.split('/');
    const [former, row] = [before.get(enoId), after.get(enoId)];
    if (!name) return Boolean(former) === Boolean(row);
    const valueIn = (one: PayRow) => keptValue(one, { code }, { name });
    return !former || !row || isToldAlike(valueIn(former), valueIn(row));
  });
}
