import type { PropertyCell } from '@vorund/korvo-exp-model/lib/records/property';
import type { ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import { isSame } from '@vorund/korvo-util';
import { useMemo, useState } from 'react';
import { showFailure } from '../../../components/toast';
import { type Performance, perform } from '../../../helpers/perform';
import { trim } from '../../../helpers/records';
import type { ReportReview } from '../../../navigation/params/expense';
import { useLeave } from '../../../navigation/useLeave';
import { lacksAttribution, valuesOf } from '../Attribution/attribution';
import { audit, UPDATE } from '../audit';
import { changeReport } from './changeReport';
import { DECIDERS } from './deciders';
import type { OpenedReport } from './readForDecision';

/** What an approver or an auditor makes of a report before they decide. */
export function useReportChanges(review: ReportReview, opened: OpenedReport) {
  const { deed, save } = DECIDERS[review.role];
  const [comment, setComment] = useState<string | null>(null);
  // What was chosen here counts until it has been saved and the report has been read again.
  const [chosen, setChosen] = useState<{ keys: PropertyCell[]; savedOver?: ExpenseReport }>();
  const isRead = chosen?.savedOver !== undefined && chosen.savedOver !== opened.report;
  const keys = isRead ? undefined : chosen?.keys;
  const report = useMemo(
    () => (keys ? { ...opened.report, property: keys, keys } : opened.report),
    [keys, opened.report],
  );
  const { leaveAfter } = useLeave({});

  function isComplete({ property }: ExpenseReport = report) {
    if (!lacksAttribution(opened.columns, review.role, property)) return true;
    showFailure('请检查费用归属');
    return false;
  }

  const send = (performance: Performance) =>
    changeReport(performance, { review, report: opened.report, send: perform });

  /** A comment goes along once, and stands among the others from then on. */
  function saving(changed: ExpenseReport) {
    const afRequestId = changed.afRequest?.requestId;
    const postil = trim(comment);
    return {
      action: save({
        afRequestId,
        report: postil ? { ...changed, postils: [{ operation: 'ADD', postil }] } : changed,
      }),
      audit: audit(UPDATE, `${deed}人保存报销单`, `${deed}人保存审批申请id ${afRequestId}报销单`),
      busy: '正在保存...',
    };
  }

  return {
    report,
    comment,
    setComment,
    isComplete,
    /** A decision carries the whole report. Gives it back for the page to send, unless it would undo something. */
    checked: (decision: Performance) =>
      changeReport(decision, { review, report: opened.report, send: async (current) => current }),
    async changeAttribution(keys: PropertyCell[]) {
      // Nothing has changed. The comment is kept for the decision.
      if (isSame(valuesOf(keys), valuesOf(opened.report.property))) return setChosen(undefined);
      setChosen({ keys });
      const changed = { ...report, property: keys, keys };
      if (!isComplete(changed) || !(await send(saving(changed)))) return;
      setChosen({ keys, savedOver: opened.report });
      setComment(null);
    },
    saveAndLeave: () => leaveAfter(async () => isComplete() && send({ ...saving(report), done: '保存成功' })),
  };
}
