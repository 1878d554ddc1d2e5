import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { PaySheetCache } from '@vorund/korvo-payroll-model/lib/paySheetCacheState';
import type { PayRow } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { getStorage, type Id } from '@vorund/korvo-util';
import { isSameId } from '../../../helpers/idString';
import { listOf } from '../../../helpers/records';
import { nameOfSession } from '../../../helpers/session';
import { dispatch, getState, useStore } from '../../../helpers/store';

type OpenSheet = PaySheetCache['openData'];

export const getSheet = (): OpenSheet => getState().paySheetCache.openData;

export const rowOf = (rows: PayRow[], enoId?: Id) => rows.find((row) => isSameId(row.enoId, enoId));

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

/** Has the store keep a sheet for as long as it is shown. Thousands of rows need not stay in memory after that. */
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

/** The service keeps unsaved changes when the client is loaded anew: they are asked about even then. */
const editsKey = (id?: Id) => `${nameOfSession(getState().user.sessionId)}-editedPaySheet-${id}`;

/** Tells whether closing the sheet would lose something from now on. */
export function noteEdited(id?: Id, isEdited = true) {
  keep(id, { ...getSheet(), isEdited, ...(!isEdited && { firstChange: undefined }) });
  if (isEdited) getStorage().setItemAsync(editsKey(id), 'yes');
  else getStorage().removeItemAsync(editsKey(id));
}

/** Whoever has looked at somebody's pay is asked whether to save, though nothing may have been changed. */
export const noteSeen = (id?: Id) => keep(id, { ...getSheet(), isEdited: true });

/** Tells that nobody wants to save what was changed, though the service still has it. */
export const noteDeclined = (id?: Id) => void getStorage().setItemAsync(editsKey(id), 'declined');

const noteOf = (id?: Id) =>
  getStorage()
    .getItemAsync(editsKey(id))
    .catch(() => null);

export const wasEdited = async (id?: Id) => (await noteOf(id)) === 'yes';
export const wasDeclined = async (id?: Id) => (await noteOf(id)) === 'declined';
