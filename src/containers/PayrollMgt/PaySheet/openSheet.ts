import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { CacheSnapshot } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { type Id, takeTurns } from '@vorund/korvo-util';
import { noteChange } from '../../../components/list/changes';
import { whileBusy } from '../../../components/toast';
import { read } from '../../../helpers/read';
import { perSession } from '../../../helpers/store';
import { cacheAudit } from '../audit';
import { waitForTask } from '../waitForTask';
import { getSheet, isShown, keep, noteEdited, wasEdited } from './shownSheet';

/** The service holds a sheet open and takes one thing after the other; saving and closing wait for the last. */
interface Sheet {
  inTurn: ReturnType<typeof takeTurns>;
  leaving: AbortController;
}
const sheets = perSession(() => new Map<Id | undefined, Sheet>());

function sheetOf(id?: Id): Sheet {
  const sheet = sheets().get(id) ?? { inTurn: takeTurns(), leaving: new AbortController() };
  sheets().set(id, sheet);
  return sheet;
}

/** Does what nothing else may be done to the sheet meanwhile. */
export const inTurn = <T>(id: Id | undefined, task: () => Promise<T>) => sheetOf(id).inTurn(task);

const audit = (uiOperationId: number, methodName: string, id?: Id) =>
  cacheAudit(uiOperationId, methodName, `薪酬表 ${methodName}paySheetPeriodId ${id}`);

export async function readSheet(id?: Id) {
  const answer = await read<CacheSnapshot>({
    action: payroll.paySheetCacheOpen({ paySheetPeriodId: id }),
    audit: audit(1, '打开薪酬表缓存', id),
  });
  if (!answer?.data) return false;
  keep(id, { ...answer.data, isEdited: getSheet().isEdited ?? (await wasEdited(id)) });
  return true;
}

/** Opens a sheet. One that is open is read again, with all changes. */
export const openSheet = (id?: Id) => inTurn(id, () => readSheet(id));

/** Stores what has been changed, and waits until that is done, or until nobody wants to know. */
async function store(id?: Id, stop?: AbortSignal) {
  if (stop?.aborted) return false;
  const answer = await read({
    action: payroll.paySheetCacheSave({ paySheetPeriodId: id }),
    audit: audit(3, '保存薪酬表缓存', id),
  });
  const isDone = Boolean(answer) && (await waitForTask(answer?.data, stop));
  if (isDone) noteEdited(id, false);
  return isDone;
}

/** Gives whether it is saved. Closing the sheet meanwhile ends the waiting. */
export function saveSheet(id?: Id) {
  const { signal } = sheetOf(id).leaving;
  return whileBusy('正在保存', () => inTurn(id, () => store(id, signal)));
}

/** Saves what somebody has changed and not saved yet, be it before the client was loaded anew. */
export async function saveEdits(id?: Id) {
  if (!(await wasEdited(id))) return true;
  return (isShown(id) || (await openSheet(id))) && saveSheet(id);
}

/** Has the service let go of the sheet, and of what was not saved. */
export async function letGo(id?: Id, told = audit(1, '关闭薪酬表缓存', id)) {
  const answer = await read({ action: payroll.paySheetCacheClose({ paySheetPeriodId: id }), audit: told });
  // The sheet may have been saved before, though it could not be closed.
  noteChange();
  if (!answer) return false;
  noteEdited(id, false);
  return true;
}

export function closeSheet(id?: Id) {
  const sheet = sheetOf(id);
  sheet.leaving.abort();
  sheet.leaving = new AbortController();
  return sheet.inTurn(() => letGo(id));
}

/** For a screen that is left before its sheet has opened. Unsaved changes from before stay, as nobody was asked. */
export const closeUnseen = (id?: Id) => inTurn(id, async () => (await wasEdited(id)) || letGo(id));

/** Gives whether it is saved: then it loses nothing by staying open. */
export const saveAndCloseSheet = (id?: Id) =>
  whileBusy('正在保存', () =>
    inTurn(id, async () => {
      const isSaved = await store(id);
      if (isSaved) await letGo(id);
      return isSaved;
    }),
  );
