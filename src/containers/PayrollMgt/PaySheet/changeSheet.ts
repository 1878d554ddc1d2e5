import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { FirstChange } from '@vorund/korvo-payroll-model/lib/paySheetCacheState';
import type { PayRow } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import type { Id } from '@vorund/korvo-util';
import { noteSight } from '../../../components/busy';
import { whileBusy } from '../../../components/toast';
import { isSameId } from '../../../helpers/idString';
import { type Performance, perform } from '../../../helpers/perform';
import { noteScreen } from '../../../navigation/navigation';
import { cacheAudit } from '../audit';
import { hasFirstChange, isIn, noteChanged, readRow, typedValues } from './firstChange';
import { inTurn, openSheet, readSheet } from './openSheet';
import { getRow, getSheet, keep, keepRows, noteEdited, wasEdited } from './shownSheet';

/** Nothing unless the row has all that is shown of it. */
async function readWholeRow(id: Id | undefined, enoId?: Id) {
  const row = (await readRow(id, enoId))?.data;
  return row?.elementDatas && row.pay ? row : undefined;
}

/** Shows what is left of a sheet, and tells of it. Nobody waits for that. */
function readAnew(id?: Id) {
  void openSheet(id);
  return false;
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
  if (isRefused) return readAnew(id);
  // Who has been added all the same, though the answer was lost, would be added once more.
  await readSheet(id);
  return false;
}

interface SheetChange extends Performance {
  /** Of one of those whom it concerns. */
  changed: FirstChange;
}

/** Changes who is on the open sheet, and shows what the service has made of it. Tells whether it has taken the change. */
export function changeSheet(id: Id | undefined, { busy, changed, ...change }: SheetChange) {
  const isStillHere = noteSight();
  return whileBusy(busy, () =>
    inTurn(id, async () => {
      if (!(await hasFirstChange(id))) return readAnew(id);
      const isTaken = await send(id, { ...change, isStillHere });
      const row = isTaken && (await readRow(id, changed.enoId));
      // A change that cannot be seen there now would be taken for lost later.
      if (row && isIn(row.data, changed)) noteChanged(id, changed);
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
      const [isThere, newest] = await Promise.all([hasFirstChange(id), readWholeRow(id, enoId)]);
      if (!isThere) return readAnew(id);
      if (!isStillHere()) return false;
      const before = newest ?? getRow(enoId) ?? employee;
      const payRow = change(before);
      const isTaken = await send(id, {
        action: payroll.paySheetCacheEnoPaySet({ paySheetPeriodId: id, payData: [payRow] }),
        audit: cacheAudit(3, '设置人员薪酬', '薪酬表 设置人员薪酬'),
        isStillHere,
      });
      if (!isTaken) return false;
      const calculated = await readWholeRow(id, enoId);
      if (calculated) noteChanged(id, { enoId, values: typedValues(before, payRow, calculated) });
      keepRows(id, (rows) => rows.map((row) => (isSameId(row.enoId, enoId) ? (calculated ?? payRow) : row)));
      if (!calculated) await readSheet(id);
      return true;
    }),
  );
}
