import type { PropertyCell } from '@vorund/korvo-exp-model/lib/records/property';
import type { ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import { isSame } from '@vorund/korvo-util';
import { useMemo, useState } from 'react';
import { showFailure } from '../../../components/toast';
import { useOnePress } from '../../../components/useOnePress';
import { type Performance, perform } from '../../../helpers/perform';
import { trim } from '../../../helpers/records';
import { noteScreen } from '../../../navigation/navigation';
import { useSendAndLeave } from '../../../navigation/useSendAndLeave';
import { lacksAttribution, valuesOf } from '../Attribution/attribution';
import { audit, UPDATE } from '../audit';
import type { Decider } from './deciders';
import type { SubmittedReport } from './readers';
import type { OpenedReport } from './readForDecision';
import { isSameReport, readUnchanged } from './readUnchanged';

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
    const performance = { ...asked, isStillHere: noteScreen() };
    const first = await inOnePress(async () => {
      const now = await readUnchanged(decider, submitted, performance, (report) =>
        isSameReport(report, opened.report),
      );
      // On opening, it may not have been known what the company requires.
      return now && isComplete(sent, now.columns) ? performance : undefined;
    });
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
      // Who has only looked sends nothing, and keeps the comment for the decision.
      if (isSame(valuesOf(keys), valuesOf(opened.report.property))) return setChosen(undefined);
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
