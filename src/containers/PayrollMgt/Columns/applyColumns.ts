import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { Id } from '@vorund/korvo-util';
import { whileBusy } from '../../../components/toast';
import type { Performance } from '../../../helpers/perform';
import { read } from '../../../helpers/read';
import { allPerformed } from '../../../helpers/underway';
import { dropCopy, inTurn } from '../PaySheet/openSheet';
import { forgetEdits } from '../PaySheet/shownSheet';
import { waitForTask } from '../waitForTask';
import { sheetAudit } from './audit';

interface Step extends Pick<Performance, 'action' | 'audit'> {
  busy: string;
  /** The service goes on working after it has answered. */
  isLong?: boolean;
}

const opened = (methodName: string, id?: Id) => ({
  ...sheetAudit(1, methodName),
  content: `手机端: 薪酬表 ${methodName}paySheetPeriodId ${id}`,
});
const changed = (methodName: string, id?: Id) =>
  sheetAudit(3, methodName, `${methodName}paySheetPeriodId：${id}`);

interface Applying {
  /** The sheet may have to be opened first. */
  isClosed?: boolean;
  /** Whether the screen is still in sight: else no busy cover may show. */
  isWatched(): boolean;
}

/**
 * Brings a pay sheet in line with its columns: it is calculated anew, saved and closed. Tells whether that is done; else
 * the person has read why not.
 */
export const applyColumns = (id: Id | undefined, { isClosed, isWatched }: Applying) =>
  inTurn(id, async () => {
    // A formula that arrives later would not be reckoned with.
    await whileBusy(isWatched() ? '正在保存设置' : undefined, allPerformed);
    const fields = { paySheetPeriodId: id };
    const open: Step = {
      busy: '正在保存设置',
      action: payroll.paySheetCacheOpen(fields),
      audit: opened('打开薪酬表缓存', id),
    };
    const steps: Step[] = [
      ...(isClosed ? [open] : []),
      {
        busy: '正在保存设置',
        action: payroll.paySheetCacheRefresh(fields),
        audit: opened('刷新薪酬表缓存', id),
      },
      {
        busy: '正在刷新缓存',
        action: payroll.paySheetCacheCalulate(fields),
        audit: changed('薪酬表计算', id),
        isLong: true,
      },
      {
        busy: '正在退出',
        action: payroll.paySheetCacheSave(fields),
        audit: changed('保存薪酬表缓存', id),
        isLong: true,
      },
    ];
    for (const { busy, isLong, ...asked } of steps) {
      const isDone = await whileBusy(isWatched() ? busy : undefined, async () => {
        const answer = await read(asked);
        return Boolean(answer) && (!isLong || waitForTask(answer?.data));
      });
      if (!isDone) return false;
    }
    forgetEdits(id);
    await dropCopy(id, changed('关闭薪酬表缓存', id));
    return true;
  });
