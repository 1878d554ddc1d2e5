import type { ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import { isToldAlike } from '@vorund/korvo-util';
import { isCovered } from '../../../components/busy';
import { noteChange } from '../../../components/list/changes';
import { showAlert } from '../../../components/showAlert';
import { whileBusy } from '../../../components/toast';
import type { Performance } from '../../../helpers/perform';
import { listOf } from '../../../helpers/records';
import { getState } from '../../../helpers/store';
import { whilePerforming } from '../../../helpers/underway';
import { noteScreen } from '../../../navigation/navigation';
import type { ReportReview } from '../../../navigation/params/expense';
import { whyClosed } from '../../../shared/approval/whyClosed';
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

/**
 * What is sent of a report would undo what somebody else has changed in it meanwhile. So this reads it again first, and
 * gives back what is to be sent, or 'changed' where that has happened or the report takes no change any more. Gives nothing
 * when it cannot be read. The person has been told. `undone` picks what sending would undo, as a rule all.
 */
export async function unlessChanged(
  review: ReportReview,
  report: ExpenseReport,
  performance: Performance,
  undone: (report: ExpenseReport) => unknown = changeableIn,
): Promise<Performance | 'changed' | undefined> {
  // The second of two presses would take the first one's change for somebody else's.
  if (isCovered()) return;
  const isStillHere = noteScreen();
  // The change counts as on its way from now on: a report that is opened again meanwhile waits for it.
  return whilePerforming(async () => {
    const now = await whileBusy('请稍候', () => readReport(review));
    const isOpen = now && !whyClosed(now.afRequest, getState().user.session?.userId);
    if (isOpen && isToldAlike(undone(now), undone(report))) return { ...performance, isStillHere };
    const next = '请重新核对后再操作。';
    // Over another screen, the alert says what was not sent. Here, a failed reading has been told already.
    if (!isStillHere()) showAlert(`${performance.audit?.methodName}没有送出`, next);
    else if (now) showAlert('报销单已有变动', next);
    if (!now) return;
    noteChange();
    return 'changed';
  });
}
