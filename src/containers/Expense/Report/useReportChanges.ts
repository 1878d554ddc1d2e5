import type { PropertyCell } from '@vorund/korvo-exp-model/lib/records/property';
import type { ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import { useMemo, useState } from 'react';
import { showFailure } from '../../../components/toast';
import { perform } from '../../../helpers/perform';
import { trim } from '../../../helpers/records';
import { useSendAndLeave } from '../../../navigation/useSendAndLeave';
import { lacksAttribution } from '../Attribution/attribution';
import { audit, UPDATE } from '../audit';
import type { Decider } from './deciders';
import type { OpenedReport } from './readForDecision';

/** What an approver or an auditor makes of a report before they decide. */
export function useReportChanges({ role, who, save }: Decider, opened: OpenedReport) {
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

  function isComplete({ property }: ExpenseReport = report) {
    if (!lacksAttribution(opened.columns, role, property)) return true;
    showFailure('请检查费用归属');
    return false;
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
    async changeAttribution(keys: PropertyCell[]) {
      setChosen({ keys });
      const changed = { ...report, property: keys, keys };
      if (!isComplete(changed) || !(await perform(saving(changed)))) return;
      setChosen({ keys, savedOver: opened.report });
      setComment(null);
    },
    saveAndLeave: () => void (isComplete() && sendAndLeave({ ...saving(report), done: '保存成功' })),
  };
}
