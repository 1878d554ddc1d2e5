import type { ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import { orderBy } from '../../../helpers/records';
import { reportStatus } from '../reportStatus';

/** What waits for a decision stands last, where the list begins. Reports in no known state are left out. */
export const inOrder = (reports: ExpenseReport[]): ExpenseReport[] =>
  orderBy(
    reports.flatMap((report) => {
      const rank = reportStatus(report.head?.statusId)?.rank;
      return rank === undefined ? [] : { report, rank, time: report.head?.submitTime };
    }),
    ['rank', 'time'],
  ).map(({ report }) => report);
