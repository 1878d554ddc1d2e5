import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { FirstChange } from '@vorund/korvo-payroll-model/lib/paySheetCacheState';
import type { PayRow } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { type Id, isToldAlike } from '@vorund/korvo-util';
import { isSameId } from '../../../helpers/idString';
import { read } from '../../../helpers/read';
import { valuesOf } from './payRows';
import { getSheet, isShown, keep, rowOf } from './shownSheet';

/** One row of the open sheet, without the thousands of others. */
export const readRow = (id?: Id, enoId?: Id) =>
  read<PayRow | null>(payroll.paySheetCacheEnoPayGet({ paySheetPeriodId: id, enoId }), { isQuiet: true });

/** What was typed into a row, as the service has taken it. */
export function typedValues(before: PayRow, sent: PayRow, taken: PayRow) {
  const [former, typed, now] = [before, sent, taken].map(valuesOf);
  return Object.fromEntries(
    Object.keys(typed).flatMap((name) => (typed[name] === former[name] ? [] : [[name, now[name]]])),
  );
}

/** Notes a change, if it is the first that is not saved yet, or concerns the same employee. */
export function noteChanged(id: Id | undefined, { enoId, values }: FirstChange) {
  const { firstChange: first } = getSheet();
  if (first && !isSameId(first.enoId, enoId)) return;
  keep(id, { ...getSheet(), firstChange: { enoId, values: values && { ...first?.values, ...values } } });
}

/** Whether the employee's row has the change. */
export function isIn(row: PayRow | null | undefined, { values }: FirstChange) {
  const now = row?.elementDatas && valuesOf(row);
  return values ? Boolean(now) && isToldAlike({ ...now, ...values }, now) : !now;
}

/** The change, if those rows have it. Else its loss stands there for all to see. */
export function firstIn(rows: PayRow[]) {
  const { firstChange: first } = getSheet();
  return first && isIn(rowOf(rows, first.enoId), first) ? first : undefined;
}

/**
 * Whether the service still has the change. Somebody else who leaves the sheet has it let go of all that is unsaved, and
 * once they open it again, it takes the next change as if nothing had been.
 */
export async function hasFirstChange(id?: Id) {
  const { firstChange: first } = getSheet();
  const answer = first && isShown(id) && (await readRow(id, first.enoId));
  return !answer || isIn(answer.data, first);
}
