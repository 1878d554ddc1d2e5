import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { CacheSnapshot, PayRow } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { type Id, isSame, takeTurns } from '@vorund/korvo-util';
import { noteChange } from '../../../components/list/changes';
import { hideBusy, showBusy, showSuccess } from '../../../components/toast';
import type { AuditRecord } from '../../../helpers/audit';
import { type Performance, perform } from '../../../helpers/perform';
import { read } from '../../../helpers/read';
import { listOf } from '../../../helpers/records';
import { perSession } from '../../../helpers/store';
import { waitForTask } from '../waitForTask';
import { getSheet, isShown, keep, noteEdited, wasEdited } from './shownSheet';

/** The service holds a sheet open and takes one change after the other; saving and closing wait for the last. */
interface Desk {
  inTurn: ReturnType<typeof takeTurns>;
  leaving: AbortController;
}
const desks = perSession(() => new Map<Id | undefined, Desk>());

function deskOf(id?: Id): Desk {
  const desk = desks().get(id) ?? { inTurn: takeTurns(), leaving: new AbortController() };
  desks().set(id, desk);
  return desk;
}

/** Does what nothing else may be done to the sheet meanwhile. */
export const atDesk = <T>(id: Id | undefined, task: () => Promise<T>) => deskOf(id).inTurn(task);

export const cacheAudit = (uiOperationId: number, methodName: string, content: string) => ({
  uiId: 'Std.Desktop.Payroll',
  scId: 'Std.ClassPaySheetPeriodCache',
  uiOperationId,
  methodName,
  content: `手机端: ${content}`,
});

async function readSheet(id?: Id) {
  const answer = await read<CacheSnapshot>({
    action: payroll.paySheetCacheOpen({ paySheetPeriodId: id }),
    audit: cacheAudit(1, '打开薪酬表缓存', `薪酬表 打开薪酬表缓存paySheetPeriodId ${id}`),
  });
  if (!answer?.data) return false;
  keep(id, { ...answer.data, isEdited: getSheet().isEdited ?? (await wasEdited(id)) });
  return true;
}

/** Opens a sheet. One that is open is read again, with all changes. */
export const openSheet = (id?: Id) => atDesk(id, () => readSheet(id));

/** Reads one row of the open sheet again, without the thousands of others. Tells whether it has. */
async function readRow(id: Id | undefined, enoId: Id) {
  const action = payroll.paySheetCacheEnoPayGet({ paySheetPeriodId: id, enoId });
  const row = (await read<PayRow | null>(action, { isQuiet: true }))?.data;
  if (!row?.elementDatas) return false;
  const rows = listOf(getSheet().payRows);
  const isNews = !rows.some((one) => one.enoId === enoId && isSame(one, row));
  if (isNews) keep(id, { ...getSheet(), payRows: rows.map((one) => (one.enoId === enoId ? row : one)) });
  return true;
}

interface Telling {
  busy: string;
  done?: string;
  /** Whose row alone is changed. */
  enoId?: Id;
}

interface Change extends Pick<Performance, 'action' | 'audit'> {
  /** The rows as they stand after it, in case they cannot be read again: the next change is made to them. */
  rows?: PayRow[];
}

/**
 * Changes the open sheet and shows what the service has made of it. Tells whether it has taken the change, which is made
 * to the rows as they are when its turn comes.
 */
export async function changeSheet(
  id: Id | undefined,
  { busy, done, enoId }: Telling,
  change: (rows: PayRow[]) => Change,
) {
  const waiting = showBusy(busy);
  const isTaken = await new Promise<boolean>((tell) => {
    void atDesk(id, async () => {
      // Somebody else may have changed it since it was read, and the service takes a row whole.
      if (enoId !== undefined) await readRow(id, enoId);
      const { rows, ...asked } = change(listOf(getSheet().payRows));
      noteEdited(id);
      const answer = await perform(asked, `pay sheet ${Date.now()}`);
      // What has arrived all the same shows later; nobody waits for it.
      if (!answer) tell(false);
      const isRead = answer && enoId !== undefined && (await readRow(id, enoId));
      if (!isRead) {
        if (answer && rows) keep(id, { ...getSheet(), payRows: rows });
        await readSheet(id);
      }
      tell(true);
    });
  });
  hideBusy(waiting);
  if (isTaken && done) showSuccess(done);
  return isTaken;
}

/** Stores what has been changed, and waits until that is done, or until nobody wants to know. */
async function store(id?: Id, stop?: AbortSignal) {
  if (stop?.aborted) return false;
  const answer = await read({
    action: payroll.paySheetCacheSave({ paySheetPeriodId: id }),
    audit: cacheAudit(3, '保存薪酬表缓存', `薪酬表 保存薪酬表缓存paySheetPeriodId ${id}`),
  });
  const isDone = Boolean(answer) && (await waitForTask(answer?.data, stop));
  if (isDone) noteEdited(id, false);
  return isDone;
}

async function whileBusy<T>(work: Promise<T>) {
  const waiting = showBusy('正在保存');
  const result = await work;
  hideBusy(waiting);
  return result;
}

/** Gives whether it is saved. Closing the sheet meanwhile ends the waiting. */
export function saveSheet(id?: Id) {
  const { inTurn, leaving } = deskOf(id);
  return whileBusy(inTurn(() => store(id, leaving.signal)));
}

/** Saves what somebody has changed and not saved yet, be it before the client was loaded anew. */
export async function saveEdits(id?: Id) {
  if (!(await wasEdited(id))) return true;
  return (isShown(id) || (await openSheet(id))) && saveSheet(id);
}

/** Has the service let go of the sheet, and of what was not saved. */
export async function letGo(id: Id | undefined, audit: AuditRecord) {
  const answer = await read({ action: payroll.paySheetCacheClose({ paySheetPeriodId: id }), audit });
  if (!answer) return false;
  noteEdited(id, false);
  noteChange();
  return true;
}

const closing = (id?: Id) =>
  letGo(id, cacheAudit(1, '关闭薪酬表缓存', `薪酬表 关闭薪酬表缓存paySheetPeriodId ${id}`));

export function closeSheet(id?: Id) {
  const desk = deskOf(id);
  desk.leaving.abort();
  desk.leaving = new AbortController();
  return desk.inTurn(() => closing(id));
}

/** For a screen that is left before its sheet has opened. Unsaved changes from before stay, as nobody was asked. */
export const closeUnseen = (id?: Id) => atDesk(id, async () => (await wasEdited(id)) || closing(id));

/** Gives whether it is saved: then it loses nothing by staying open. */
export const saveAndCloseSheet = (id?: Id) =>
  whileBusy(
    atDesk(id, async () => {
      const isSaved = await store(id);
      if (isSaved) await closing(id);
      return isSaved;
    }),
  );
