import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { CacheSnapshot, PaySheetPeriod } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { type Id, takeTurns } from '@vorund/korvo-util';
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
import { forgetEdits, getSheet, hasEdits, isShown, keep, wasEdited } from './shownSheet';

/** The service takes one thing after the other; saving and closing wait for the last change. */
const turns = perSession(() => new Map<Id | undefined, ReturnType<typeof takeTurns>>());

/** Does what nothing else may be done to the sheet meanwhile. */
export function inTurn<T>(id: Id | undefined, task: () => Promise<T>) {
  const take = turns().get(idString(id)) ?? takeTurns();
  turns().set(idString(id), take);
  return take(task);
}

const audit = (uiOperationId: number, methodName: string, id?: Id) =>
  cacheAudit(uiOperationId, methodName, `薪酬表 ${methodName}paySheetPeriodId ${id}`);

const open = (id?: Id) => payroll.paySheetCacheOpen({ paySheetPeriodId: id });

/**
 * Shows the sheet as the service has it by now, and tells the person if unsaved changes are not there as they were shown. The
 * changes that were `made` just now are not shown yet.
 */
export async function readSheet(id?: Id, made: string[] = []) {
  const shown = getSheet(id).payRows;
  const answer = await read<CacheSnapshot>({ action: open(id), audit: audit(1, '打开薪酬表缓存', id) });
  if (!answer?.data) return false;
  keep(id, { ...answer.data, isEdited: getSheet(id).isEdited ?? (await wasEdited(id)) });
  if (!(await hasEdits(id, shown, answer.data.payRows, made)))
    showAlert('薪酬表的内容有变化', '之前没有保存的内容可能已经失效，请核对后再保存');
  return true;
}

/** The same when it is its turn. */
export const openSheet = (id?: Id) => inTurn(id, () => readSheet(id));

/** Whether what would be saved is what is shown. If the service can't be asked, saving is tried all the same. */
async function isComplete(id?: Id) {
  // Known before the reading: the sheet may be left meanwhile.
  const shown = getSheet(id).payRows;
  if (!shown || !(await wasEdited(id))) return true;
  const answer = await read<CacheSnapshot>(open(id), { isQuiet: true });
  return !answer?.data || hasEdits(id, shown, answer.data.payRows);
}

/** Saves the sheet, and waits until that is done. */
async function store(id?: Id) {
  const answer =
    (await isComplete(id)) &&
    (await read({
      action: payroll.paySheetCacheSave({ paySheetPeriodId: id }),
      audit: audit(3, '保存薪酬表缓存', id),
    }));
  const isDone = answer ? await waitForTask(answer.data) : false;
  if (isDone) forgetEdits(id);
  // A colleague may have closed the sheet, and what is shown could never be saved.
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

/** Work that goes on when the sheet is left meanwhile, without a question whether to save it. */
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

/** Asks whether unsaved changes may be saved now, if there are any. Out of sight, nobody knows what that would save. */
export async function maySave(id?: Id) {
  if (!(await inTurn(id, () => wasEdited(id)))) return true;
  if (!isShown(id)) return void showAlert('薪酬表可能有未保存的修改', '请打开核对，保存后再操作');
  const save = { text: '保存' };
  const answer = await answerTo(
    '是否保存薪酬表？',
    '还有未保存的修改，保存后才能继续',
    { text: '取消' },
    save,
  );
  return answer === save.text;
}

/** Saves unsaved changes. Gives whether none are left. */
export const saveEdits = async (id?: Id) => !(await inTurn(id, () => wasEdited(id))) || saveSheet(id);

/** Has the service drop the working copy, with what is not saved. */
export async function dropCopy(id?: Id, told = audit(1, '关闭薪酬表缓存', id)) {
  const answer = await read({ action: payroll.paySheetCacheClose({ paySheetPeriodId: id }), audit: told });
  // The sheet may have been saved before, though it could not be closed.
  noteChange();
  if (!answer) return false;
  forgetEdits(id);
  return true;
}

/** Closes the sheet without saving it. */
export const closeSheet = (id?: Id) => inTurn(id, () => dropCopy(id));

/** Unsaved changes keep the sheet open, and are asked about next time. */
export const closeUnlessEdited = (id?: Id) => inTurn(id, async () => (await wasEdited(id)) || dropCopy(id));

/** Gives whether it is saved. Then nothing is lost if it can't be closed. */
export const saveAndCloseSheet = (id?: Id) =>
  whileBusy('正在保存', () =>
    inTurn(id, async () => {
      const isSaved = await store(id);
      if (isSaved) await dropCopy(id);
      return isSaved;
    }),
  );
