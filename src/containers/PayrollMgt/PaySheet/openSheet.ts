import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { CacheSnapshot, PayRow } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { type Id, takeTurns } from '@vorund/korvo-util';
import { hideBusy, showBusy, showSuccess } from '../../../components/toast';
import { type Performance, perform } from '../../../helpers/perform';
import { listOf, read } from '../../../helpers/read';
import { dispatch, getState, perSession, useStore } from '../../../helpers/store';
import { waitForTask } from '../waitForTask';

/** The service holds the sheet open and takes one change after the other; saving and closing wait for the last. */
const desk = perSession(() => ({ inTurn: takeTurns(), leaving: new AbortController() }));

export const cacheAudit = (uiOperationId: number, methodName: string, content: string) => ({
  ...{ uiId: 'Std.Desktop.Payroll', scId: 'Std.ClassPaySheetPeriodCache' },
  ...{ uiOperationId, methodName, content: `手机端: ${content}` },
});

type OpenSheet = CacheSnapshot & { isEdited?: boolean };

export const getSheet = (): OpenSheet => getState().paySheetCache.openData;

/** What stands in the open sheet, for every screen that shows some of it. */
export const useSheet = () => useStore(({ paySheetCache }) => paySheetCache.openData);

const keep = (openData: OpenSheet) => dispatch(payroll.paySheetCacheUpdateState({ openData }));

/** Tells that closing the sheet would lose something from now on. */
export const noteEdited = (isEdited = true) => void keep({ ...getSheet(), isEdited });

async function readSheet(paySheetPeriodId?: Id) {
  const answer = await read<CacheSnapshot>({
    action: payroll.paySheetCacheOpen({ paySheetPeriodId }),
    audit: cacheAudit(1, '打开薪酬表缓存', `薪酬表 打开薪酬表缓存paySheetPeriodId ${paySheetPeriodId}`),
  });
  if (answer?.data) keep({ ...answer.data, isEdited: getSheet().isEdited });
  return Boolean(answer?.data);
}

/** Opens a sheet. One that is open is read again, with all changes. */
export const openSheet = (paySheetPeriodId?: Id) => desk().inTurn(() => readSheet(paySheetPeriodId));

type Change = (rows: PayRow[]) => PayRow[];

/**
 * Changes the open sheet and shows what the service has made of it. Tells whether it has taken the change. `expected` does
 * the same to the rows here, in case they cannot be read again: the next change is made to them.
 */
export async function changeSheet(
  paySheetPeriodId: Id | undefined,
  { busy = '', done, ...change }: Performance,
  expected?: Change,
) {
  const waiting = showBusy(busy);
  noteEdited();
  const isTaken = await new Promise<boolean>((tell) => {
    void desk().inTurn(async () => {
      const answer = await perform(change, `pay sheet ${Date.now()}`);
      // What has arrived all the same shows later; nobody waits for it.
      if (!answer) tell(false);
      else if (expected) keep({ ...getSheet(), payRows: expected(listOf(getSheet().payRows)) });
      noteEdited();
      await readSheet(paySheetPeriodId);
      tell(true);
    });
  });
  hideBusy(waiting);
  if (isTaken && done) showSuccess(done);
  return isTaken;
}

/** Stores what has been changed. Gives whether that is done; who closes the sheet meanwhile does not wait for it. */
export async function saveSheet(paySheetPeriodId?: Id) {
  const waiting = showBusy('正在保存');
  const { inTurn, leaving } = desk();
  const isSaved = await inTurn(async () => {
    const answer = await read({
      action: payroll.paySheetCacheSave({ paySheetPeriodId }),
      audit: cacheAudit(3, '保存薪酬表缓存', `薪酬表 保存薪酬表缓存paySheetPeriodId ${paySheetPeriodId}`),
    });
    const isDone = Boolean(answer) && (await waitForTask(answer?.data, leaving.signal));
    if (isDone) noteEdited(false);
    return isDone;
  });
  hideBusy(waiting);
  return isSaved;
}

export function closeSheet(paySheetPeriodId?: Id) {
  const mine = desk();
  mine.leaving.abort();
  mine.leaving = new AbortController();
  return mine.inTurn(async () => {
    const answer = await perform({
      action: payroll.paySheetCacheClose({ paySheetPeriodId }),
      audit: cacheAudit(1, '关闭薪酬表缓存', `薪酬表 关闭薪酬表缓存paySheetPeriodId ${paySheetPeriodId}`),
    });
    return Boolean(answer);
  });
}

/** Thousands of rows need not stay in memory once nobody looks at them. */
export const forgetSheet = () => keep({});
