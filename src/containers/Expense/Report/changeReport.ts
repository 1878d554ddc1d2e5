import type { ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import { isToldAlike } from '@vorund/korvo-util';
import type { Performance } from '../../../helpers/perform';
import { listOf } from '../../../helpers/records';
import { getState } from '../../../helpers/store';
import type { ReportReview } from '../../../navigation/params/expense';
import { whyClosed } from '../../../shared/approval/whyClosed';
import { readThenSend } from '../../../shared/records/readThenSend';
import { valuesOf } from '../Attribution/attribution';
import { readReport } from './readForDecision';

/** What people change in a report. All else may read differently each time, as may the order of all lists. */
export const changeableIn = ({ lines, property, postils }: ExpenseReport) => ({
  property: valuesOf(property),
  postils: listOf(postils)
    .map(({ poster, postil }) => `${poster}: ${postil}`)
    .sort(),
  lines: Object.fromEntries(
    listOf(lines).map(({ detail, property }, place) => [
      detail?.id ?? `#${place}`,
      { detail, property: valuesOf(property) },
    ]),
  ),
});

interface Change<R> {
  review: ReportReview;
  /** As it was when the person began. */
  report: ExpenseReport;
  /** What the change would undo if somebody else has changed it since; all, unless told otherwise. */
  replaced?(report: ExpenseReport): unknown;
  send(performance: Performance): Promise<R>;
}

/** Sends a change of a report that waits for a decision, as long as it does and nothing would be undone. */
export const changeReport = <R>(
  performance: Performance,
  { review, report, replaced = changeableIn, send }: Change<R>,
) =>
  readThenSend({
    busy: '请稍候',
    read: () => readReport(review),
    decide(now) {
      const isClosed = whyClosed(now.afRequest, getState().user.session?.userId) !== undefined;
      const isCurrent = !isClosed && isToldAlike(replaced(now), replaced(report));
      return isCurrent ? performance.action : '报销单已有变动，请回到报销单核对';
    },
    send: ({ isStillHere }) => send({ ...performance, isStillHere }),
  });
