import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { PayRow } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import type { Id } from '@vorund/korvo-util';
import { whileBusy } from '../../../components/toast';
import { isSameId } from '../../../helpers/idString';
import { type Performance, perform } from '../../../helpers/perform';
import { read } from '../../../helpers/read';
import { noteScreen } from '../../../navigation/navigation';
import { cacheAudit } from '../audit';
import { inTurn, openSheet, readSheet } from './openSheet';
import { valuesOf } from './payRows';
import {
  forgetUnsaved,
  getRow,
  getSheet,
  keep,
  keepRows,
  noteEdited,
  noteUnsaved,
  wasEdited,
} from './shownSheet';

/** One row without the thousands of others; nothing unless it has all that is shown of it. */
async function readRow(id: Id | undefined, enoId?: Id) {
  const action = payroll.paySheetCacheEnoPayGet({ paySheetPeriodId: id, enoId });
  const row = (await read<PayRow | null>(action, { isQuiet: true }))?.data;
  return row?.elementDatas && row.pay ? row : undefined;
}

/** Sends a change. Tells whether the service has taken it. */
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
  // A colleague may have closed the sheet. Reading it opens it again, so that the next change is taken.
  if (isRefused) void openSheet(id);
  // The change may have arrived though its answer was lost: show what the service has.
  else await readSheet(id);
  return false;
}

interface SheetChange extends Performance {
  /** Who is added or removed. */
  enoIds: (Id | undefined)[];
}

/** Changes who is on the open sheet, and shows what the service has made of it. Tells whether it has taken the change. */
export function changeSheet(id: Id | undefined, { busy, enoIds, ...change }: SheetChange) {
  const isStillHere = noteScreen();
  return whileBusy(busy, () =>
    inTurn(id, async () => {
      if (!(await send(id, { ...change, isStillHere }))) return false;
      forgetUnsaved(id, enoIds);
      // One of them tells whether the others are still there.
      if (await readSheet(id)) noteUnsaved(id, enoIds[0]);
      // The rows from before the change would offer people again who have just been added.
      else keep(id, { ...getSheet(), isOutdated: true });
      return true;
    }),
  );
}

/** Changes what one employee is paid, and reads only that again. Nothing is sent if the screen is left before. */
export function changeRow(id: Id | undefined, employee: PayRow, change: (row: PayRow) => PayRow) {
  const isStillHere = noteScreen();
  return whileBusy('正在保存', () =>
    inTurn(id, async () => {
      const { enoId } = employee;
      // The service takes a row whole, and a colleague may have changed other values in it.
      const before = (await readRow(id, enoId)) ?? getRow(enoId) ?? employee;
      if (!isStillHere()) return false;
      const payRow = change(before);
      const isTaken = await send(id, {
        action: payroll.paySheetCacheEnoPaySet({ paySheetPeriodId: id, payData: [payRow] }),
        audit: cacheAudit(3, '设置人员薪酬', '薪酬表 设置人员薪酬'),
        isStillHere,
      });
      if (!isTaken) return false;
      const calculated = await readRow(id, enoId);
      keepRows(id, (rows) => rows.map((row) => (isSameId(row.enoId, enoId) ? (calculated ?? payRow) : row)));
      const [former, typed] = [valuesOf(before), valuesOf(payRow)];
      const names = Object.keys(typed).filter((name) => typed[name] !== former[name]);
      noteUnsaved(id, enoId, names);
      // Not before that: the former value of the same field would be missed.
      if (!calculated) await readSheet(id);
      return true;
    }),
  );
}
