import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { CacheSnapshot, PaySheetPeriod } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { type Id, isToldAlike, takeTurns } from '@vorund/korvo-util';
import { answerTo } from '../../../components/ask';
import { noteChange } from '../../../components/list/changes';
import { showAlert } from '../../../components/showAlert';
import { whileBusy } from '../../../components/toast';
import { idString, isSameId } from '../../../helpers/idString';
import { read } from '../../../helpers/read';
import { listOf } from '../../../helpers/records';
import { getState, perSession } from '../../../helpers/store';
import { cacheAudit } from '../audit';
import { waitForTask } from '../waitForTask';
import { firstIn, hasFirstChange } from './firstChange';
import { valuesOf } from './payRows';
import { getSheet, isShown, keep, noteDeclined, noteEdited, wasDeclined, wasEdited } from './shownSheet';

/** The service holds a sheet open and takes one thing after the other; saving and closing wait for the last. */
const turns = perSession(() => new Map<Id | undefined, ReturnType<typeof takeTurns>>());

/** Does what nothing else may be done to the sheet meanwhile. */
export function inTurn<T>(id: Id | undefined, task: () => Promise<T>) {
  const take = turns().get(idString(id)) ?? takeTurns();
  turns().set(idString(id), take);
  return take(task);
}

const audit = (uiOperationId: number, methodName: string, id?: Id) =>
  cacheAudit(uiOperationId, methodName, `薪酬表 ${methodName}paySheetPeriodId ${id}`);

export async function readSheet(id?: Id) {
  // If they cannot be dropped, the person sees the changes and is asked again.
  if (!(await dropDeclined(id))) noteEdited(id);
  const answer = await read<CacheSnapshot>({
    action: payroll.paySheetCacheOpen({ paySheetPeriodId: id }),
    audit: audit(1, '打开薪酬表缓存', id),
  });
  if (!answer?.data) return false;
  const isEdited = getSheet().isEdited ?? (await wasEdited(id));
  keep(id, { ...answer.data, isEdited, firstChange: firstIn(listOf(answer.data.payRows)) });
  return true;
}

/** What stands in no sum may be lost too. Nobody has promised that values come in the same order again. */
const payShown = () =>
  Object.fromEntries(listOf(getSheet().payRows).map((row) => [row.enoId, valuesOf(row)]));

/**
 * Opens a sheet. One that is open is read again, with all changes; but the service may have let go of it since, and with
 * it of what was not saved.
 */
export const openSheet = (id?: Id) =>
  inTurn(id, async () => {
    const { isEdited, isOutdated } = getSheet();
    const before = isEdited && !isOutdated && payShown();
    const isRead = await readSheet(id);
    if (isRead && before && !isToldAlike(before, payShown()))
      showAlert('薪酬表的内容有变化', '之前没有保存的内容可能已经失效，请核对后再保存');
    return isRead;
  });

/** Stores what has been changed, and waits until that is done. */
async function store(id?: Id) {
  const answer =
    (await hasFirstChange(id)) &&
    (await read({
      action: payroll.paySheetCacheSave({ paySheetPeriodId: id }),
      audit: audit(3, '保存薪酬表缓存', id),
    }));
  const isDone = answer ? await waitForTask(answer.data) : false;
  if (isDone) noteEdited(id, false);
  // The service may have let go of it, and what is shown could never be saved.
  else if (isShown(id)) void openSheet(id);
  else if (await wasEdited(id)) {
    const periods: PaySheetPeriod[] = listOf(getState().payOrg.paySheetPeriodList);
    const name = periods.find((one) => isSameId(one.id, id))?.paySheetName;
    showAlert(`${name ?? '薪酬表'}可能没有保存`, '请重新打开查看，返回时会再次询问是否保存');
  }
  return isDone;
}

const works = perSession(() => new Map<Id | undefined, number>());

/** Whether something is being done to the sheet, or waits for its turn. */
export const isWorkedOn = (id?: Id) => Boolean(works().get(idString(id)));

/** Work that goes on when somebody leaves the sheet meanwhile. They need not wait, nor say whether to save. */
export async function workOn<T>(id: Id | undefined, busy: string, work: () => Promise<T>) {
  const [now, sheet] = [works(), idString(id)];
  const count = (change: number) => now.set(sheet, (now.get(sheet) ?? 0) + change);
  count(1);
  try {
    return await whileBusy(busy, work);
  } finally {
    count(-1);
  }
}

/** Gives whether it is saved. */
export const saveSheet = (id?: Id) => workOn(id, '正在保存', () => inTurn(id, () => store(id)));

/** Whether what somebody has changed and not saved yet may be saved now, which they are asked. */
export async function maySave(id?: Id) {
  if (!(await inTurn(id, () => wasEdited(id)))) return true;
  const save = { text: '保存' };
  const answer = await answerTo(
    '是否保存薪酬表？',
    '还有未保存的修改，保存后才能继续',
    { text: '取消' },
    save,
  );
  return answer === save.text;
}

/** Saves what somebody has changed and neither saved nor given up, be it before the client was loaded anew. */
export async function saveEdits(id?: Id) {
  if (!(await inTurn(id, () => dropDeclined(id)))) return false;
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

/** The service may still have what somebody did not want to save: it could not close the sheet then. */
export const dropDeclined = async (id?: Id) => !(await wasDeclined(id)) || letGo(id);

/** For who does not want to save what has been changed. */
export const closeSheet = (id?: Id) =>
  inTurn(id, async () => {
    const isClosed = await letGo(id);
    if (!isClosed && (await wasEdited(id))) noteDeclined(id);
    return isClosed;
  });

/** For who was not asked: what is unsaved by then keeps the sheet open, and is asked about next time. */
export const closeUnasked = (id?: Id) => inTurn(id, async () => (await wasEdited(id)) || letGo(id));

/** Gives whether it is saved: then it loses nothing by staying open. */
export const saveAndCloseSheet = (id?: Id) =>
  whileBusy('正在保存', () =>
    inTurn(id, async () => {
      const isSaved = await store(id);
      if (isSaved) await letGo(id);
      return isSaved;
    }),
  );
