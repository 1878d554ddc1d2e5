import type { ExpenseLine, ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import { isToldAlike } from '@vorund/korvo-util';
import { noteChange } from '../../../components/list/changes';
import { showAlert } from '../../../components/showAlert';
import { whileBusy } from '../../../components/toast';
import { isSameId } from '../../../helpers/idString';
import type { Pressed } from '../../../helpers/perform';
import { listOf } from '../../../helpers/records';
import { getState } from '../../../helpers/store';
import { whilePerforming } from '../../../helpers/underway';
import { whyClosed } from '../../../shared/approval/whyClosed';
import { valuesOf } from '../Attribution/attribution';
import type { Decider } from './deciders';
import type { SubmittedReport } from './readers';
import { readForDecision } from './readForDecision';

/** What people change in an expense. All else may read differently each time, as may the order of all lists. */
const changeableIn = (line?: ExpenseLine) => ({ detail: line?.detail, property: valuesOf(line?.property) });

const changeable = ({ lines, property, postils }: ExpenseReport) => ({
  property: valuesOf(property),
  postils: listOf(postils)
    .map(({ poster, postil }) => `${poster}: ${postil}`)
    .sort(),
  lines: Object.fromEntries(
    listOf(lines).map((line, place) => [line.detail?.id ?? `#${place}`, changeableIn(line)]),
  ),
});

export const isSameReport = (one: ExpenseReport, other: ExpenseReport) =>
  isToldAlike(changeable(one), changeable(other));

export const hasSameLine = ({ lines }: ExpenseReport, line: ExpenseLine) =>
  isToldAlike(
    changeableIn(listOf(lines).find(({ detail }) => isSameId(detail?.id, line.detail?.id))),
    changeableIn(line),
  );

/**
 * Reads a report again before something is sent to it that would undo what somebody else has changed meanwhile. Gives
 * false once that has happened, or the report takes no change any more, and nothing when it cannot be read. The person has
 * been told.
 */
export function readUnchanged(
  decider: Decider,
  submitted: SubmittedReport,
  { audit, isStillHere }: Pressed,
  isUnchanged: (report: ExpenseReport) => boolean,
) {
  // Who goes back and opens the report again finds it changed, and changes nothing else before this arrives.
  return whilePerforming(async () => {
    const now = await whileBusy('请稍候', () => readForDecision(decider, submitted));
    const isOpen = now && !whyClosed(now.report.afRequest, getState().user.session?.userId);
    if (isOpen && isUnchanged(now.report)) return now;
    const next = '请重新核对后再操作。';
    // Who has gone on takes it for done. Who has stayed has been told why nothing could be read.
    if (!isStillHere()) showAlert(`${audit?.methodName}没有送出`, next);
    else if (now) showAlert('报销单已有变动', next);
    if (!now) return;
    noteChange();
    return false;
  });
}
