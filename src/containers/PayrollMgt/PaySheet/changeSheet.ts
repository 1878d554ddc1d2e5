import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { ElementVariable, PayElement, PayRow } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import type { Id } from '@vorund/korvo-util';
import { whileBusy } from '../../../components/toast';
import { isSameId } from '../../../helpers/idString';
import { type Performance, perform } from '../../../helpers/perform';
import { read } from '../../../helpers/read';
import { noteScreen } from '../../../navigation/navigation';
import { cacheAudit } from '../audit';
import { inTurn, readSheet } from './openSheet';
import { withValue } from './payValues';
import { getRow, hasEdits, keep, keepRows, noteEdits } from './shownSheet';

/** One row without the thousands of others; nothing unless it has all that is shown of it. */
async function readRow(id: Id | undefined, enoId?: Id) {
  const action = payroll.paySheetCacheEnoPayGet({ paySheetPeriodId: id, enoId });
  const row = (await read<PayRow | null>(action, { isQuiet: true }))?.data;
  return row?.elementDatas && row.pay ? row : undefined;
}

/** Sends a change. Tells whether the service has taken it. */
async function send(id: Id | undefined, edits: string[], change: Performance) {
  // Noted first: who leaves meanwhile is asked whether to save.
  await noteEdits(id, edits);
  const answer = await perform(change, `pay sheet ${Date.now()}`);
  // A colleague may have closed the sheet: reading it opens it again. After a lost answer, the change may have arrived.
  if (!answer) await readSheet(id, edits);
  return Boolean(answer);
}

interface SheetChange extends Performance {
  /** Who is added or removed. */
  enoIds: (Id | undefined)[];
}

/** Changes who is on the open sheet, and shows what the service has made of it. Tells whether it has taken the change. */
export function changeSheet(id: Id | undefined, { busy, enoIds, ...change }: SheetChange) {
  const isStillHere = noteScreen();
  const edits = enoIds.map(String);
  return whileBusy(busy, () =>
    inTurn(id, async () => {
      if (!(await send(id, edits, { ...change, isStillHere }))) return false;
      // After a failure no rows are shown: the former ones would offer people again who have just been added.
      if (!(await readSheet(id, edits))) keep(id, { isEdited: true });
      return true;
    }),
  );
}

interface Entry {
  employee: PayRow;
  element: PayElement;
  column: ElementVariable;
  value: string;
}

/** Changes one value of an employee, and reads only their pay again. Nothing is sent if the screen is left before. */
export function changeValue(id: Id | undefined, { employee, element, column, value }: Entry) {
  const isStillHere = noteScreen();
  return whileBusy('正在保存', () =>
    inTurn(id, async () => {
      const { enoId } = employee;
      const edit = [enoId, element.code, column.name].join('/');
      // The service takes a row whole, and a colleague may have changed other values in it.
      const now = await readRow(id, enoId);
      const shown = getRow(id, enoId);
      // Other values that were entered here may be gone from it. Reading the whole sheet tells the person.
      if (shown && now && !(await hasEdits(id, [shown], [now], [edit]))) await readSheet(id, [edit]);
      if (!isStillHere()) return false;
      const payRow = withValue(now ?? shown ?? employee, element, column, value);
      const isTaken = await send(id, [edit], {
        action: payroll.paySheetCacheEnoPaySet({ paySheetPeriodId: id, payData: [payRow] }),
        audit: cacheAudit(3, '设置人员薪酬', '薪酬表 设置人员薪酬'),
        isStillHere,
      });
      if (!isTaken) return false;
      const calculated = await readRow(id, enoId);
      keepRows(id, (rows) => rows.map((row) => (isSameId(row.enoId, enoId) ? (calculated ?? payRow) : row)));
      if (!calculated) await readSheet(id, [edit]);
      return true;
    }),
  );
}
