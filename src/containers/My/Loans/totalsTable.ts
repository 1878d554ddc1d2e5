import type { ExpenseTotals, TotalsCell } from '@vorund/korvo-exp-model/lib/records/report';
import { listOf } from '../../../helpers/records';

/** The headings stand in the first row; what else is there begins the body. */
export function totalsTable({ tables }: ExpenseTotals): { head: TotalsCell[]; body: TotalsCell[][] } {
  const [first = [], ...rest] = listOf(listOf(tables)[0]?.rows).map(({ fields }) => listOf(fields));
  const head = first.filter(({ isHeader }) => isHeader);
  const others = first.filter(({ isHeader }) => !isHeader);
  return { head, body: others.length ? [others, ...rest] : rest };
}
