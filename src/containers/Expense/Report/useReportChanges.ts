import type { PropertyCell } from '@vorund/korvo-exp-model/lib/records/property';
import type { ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import { isSame } from '@vorund/korvo-util';
import { useMemo, useState } from 'react';
import { noteChange } from '../../../components/list/changes';
import { showAlert } from '../../../components/showAlert';
import { showFailure, whileBusy } from '../../../components/toast';
import { useOnePress } from '../../../components/useOnePress';
import { type Performance, perform } from '../../../helpers/perform';
import { listOf, trim } from '../../../helpers/records';
import { whilePerforming } from '../../../helpers/underway';
import { noteScreen } from '../../../navigation/navigation';
import { useSendAndLeave } from '../../../navigation/useSendAndLeave';
import { lacksAttribution } from '../Attribution/attribution';
import { audit, UPDATE } from '../audit';
import type { Decider } from './deciders';
import type { SubmittedReport } from './readers';
import { type OpenedReport, readForDecision } from './readForDecision';

/** What people change in a report that waits for a decision. All else may read differently each time. */
const changeable = ({ lines, property, postils }: ExpenseReport) => ({
  property,
  postils,
  lines: listOf(lines).map(({ detail, property }) => ({ detail, property })),
});

/** What an approver or an auditor makes of a report before they decide. */
export function useReportChanges(decider: Decider, opened: OpenedReport, submitted: SubmittedReport) {
  const { role, who, save } = decider;
  const [comment, setComment] = useState<string | null>(null);
  // What was chosen here counts until it has been saved and the report has been read again.
  const [chosen, setChosen] = useState<{ keys: PropertyCell[]; savedOver?: ExpenseReport }>();
  const isRead = chosen?.savedOver !== undefined && chosen.savedOver !== opened.report;
  const keys = isRead ? undefined : chosen?.keys;
  const report = useMemo(
    () => (keys ? { ...opened.report, property: keys, keys } : opened.report),
    [keys, opened.report],
  );
  const sendAndLeave = useSendAndLeave();

  function isComplete({ property }: ExpenseReport = report, columns = opened.columns) {
    if (!lacksAttribution(columns, role, property)) return true;
    showFailure('请检查费用归属');
    return false;
  }

  const inOnePress = useOnePress<Performance | undefined>();

  /**
   * What is sent carries the whole report, and would undo what somebody else has changed in it meanwhile. The second of two
   * presses would take the first one's change for somebody else's, and sends nothing.
   */
  async function unlessChanged(asked: Performance, sent = report) {
    const isStillHere = noteScreen();
    const performance = { ...asked, isStillHere };
    const check = async () => {
      const now = await whileBusy('请稍候', () => readForDecision(decider, submitted));
      // On opening, it may not have been known what the company requires.
      if (now && isSame(changeable(now.report), changeable(opened.report)))
        return isComplete(sent, now.columns) ? performance : undefined;
      if (now) noteChange();
      const next = '请重新核对后再操作。';
      // Who has gone on takes it for done. Who has stayed has been told why nothing could be read.
      if (!isStillHere()) showAlert(`${performance.audit?.methodName}没有送出`, next);
      else if (now) showAlert('报销单已有变动', next);
    };
    // Who goes back and opens the report again finds it decided, and decides nothing else before this arrives.
    const first = await inOnePress(() => whilePerforming(check));
    return first === performance ? performance : undefined;
  }

  /** A comment goes along once, and stands among the others from then on. */
  function saving(changed: ExpenseReport) {
    const afRequestId = changed.afRequest?.requestId;
    const postil = trim(comment);
    return {
      action: save({
        afRequestId,
        report: postil ? { ...changed, postils: [{ operation: 'ADD', postil }] } : changed,
      }),
      audit: audit(UPDATE, `${who}保存报销单`, `${who}保存审批申请id ${afRequestId}报销单`),
      busy: '正在保存...',
    };
  }

  return {
    report,
    comment,
    setComment,
    isComplete,
    unlessChanged,
    async changeAttribution(keys: PropertyCell[]) {
      setChosen({ keys });
      const changed = { ...report, property: keys, keys };
      const current = isComplete(changed) && (await unlessChanged(saving(changed), changed));
      if (!current || !(await perform(current))) return;
      setChosen({ keys, savedOver: opened.report });
      setComment(null);
    },
    async saveAndLeave() {
      const current = isComplete() && (await unlessChanged({ ...saving(report), done: '保存成功' }));
      if (current) await sendAndLeave(current);
    },
  };
}
