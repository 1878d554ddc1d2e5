import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { PayRow } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import type { Id } from '@vorund/korvo-util';
import { noteSight } from '../../../components/busy';
import { whileBusy } from '../../../components/toast';
import { isSameId } from '../../../helpers/idString';
import { type Performance, perform } from '../../../helpers/perform';
import { read } from '../../../helpers/read';
import { noteScreen } from '../../../navigation/navigation';
import { cacheAudit } from '../audit';
import { inTurn, openSheet, readSheet } from './openSheet';
import { getRow, getSheet, keep, keepRows, noteEdited, wasEdited } from './shownSheet';

/** One row of the open sheet, without the thousands of others; nothing unless it has all that is shown of it. */
async function readRow(id: Id | undefined, enoId?: Id) {
  const action = payroll.paySheetCacheEnoPayGet({ paySheetPeriodId: id, enoId });
  const row = (await read<PayRow | null>(action, { isQuiet: true }))?.data;
  return row?.elementDatas && row.pay ? row : undefined;
}

async function send(id: Id | undefined, change: Performance) {
  const before = await wasEdited(id);
  let isRefused = false;
  noteEdited(id);
  function unchanged() {
    isRefused = true;
    noteEdited(id, before);
  }
  const answer = await perform({ ...change, unchanged }, `pay sheet ${Date.now()}`);
  if (answer) return true;
  // The service may have let go of the sheet, and would refuse the next change too. Nobody waits for that here.
  if (isRefused) void openSheet(id);
  // Who has been added all the same, though the answer was lost, would be added once more.
  else await readSheet(id);
  return false;
}

/** Changes the open sheet and shows what the service has made of it. Tells whether it has taken the change. */
export function changeSheet(id: Id | undefined, { busy, ...change }: Performance) {
  const isStillHere = noteSight();
  return whileBusy(busy, () =>
    inTurn(id, async () => {
      const isTaken = await send(id, { ...change, isStillHere });
      // Who has just been added would be missing from what was read before, and be added once more.
      if (isTaken && !(await readSheet(id))) keep(id, { ...getSheet(), isOutdated: true });
      return isTaken;
    }),
  );
}

/** The same for what one employee is paid. Only that is read again. Who leaves before it is sent has given it up. */
export function changeRow(id: Id | undefined, employee: PayRow, change: (row: PayRow) => PayRow) {
  const isStillHere = noteScreen();
  return whileBusy('正在保存', () =>
    inTurn(id, async () => {
      const { enoId } = employee;
      // Somebody else may have changed it since it was read, and the service takes a row whole.
      const newest = await readRow(id, enoId);
      if (!isStillHere()) return false;
      const payRow = change(newest ?? getRow(enoId) ?? employee);
      const isTaken = await send(id, {
        action: payroll.paySheetCacheEnoPaySet({ paySheetPeriodId: id, payData: [payRow] }),
        audit: cacheAudit(3, '设置人员薪酬', '薪酬表 设置人员薪酬'),
        isStillHere,
      });
      if (!isTaken) return false;
      const calculated = await readRow(id, enoId);
      keepRows(id, (rows) => rows.map((row) => (isSameId(row.enoId, enoId) ? (calculated ?? payRow) : row)));
      if (!calculated) await readSheet(id);
      return true;
    }),
  );
}
