import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { PropertyColumn } from '@vorund/korvo-exp-model/lib/records/property';
import type { ReportDraft } from '@vorund/korvo-exp-model/lib/records/report';
import type { Id } from '@vorund/korvo-util';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { isOn } from '../../../components/form/flags';
import { type Outdated, useReadAgain } from '../../../components/list/changes';
import { useLatest } from '../../../components/useLatest';
import { readRecord } from '../../../helpers/read';
import { useStore } from '../../../helpers/store';
import { audit, READ } from '../audit';
import { readPropertyColumns } from '../companyRules';
import { calculateAttribution } from './draftChanges';
import { heldDraft } from './heldDraft';

export interface OpenReport {
  draft: ReportDraft;
  columns: PropertyColumn[];
  choosesApprovers: boolean;
}

/** Opens a report for editing, and follows what every screen changes in it. Gives no other report's draft. */
export function useReportDraft(reportId?: Id) {
  const draft = useStore(({ expReportDraft }) => expReportDraft.draft);
  const [rules, setRules] = useState<Omit<OpenReport, 'draft'> | 'failed'>();
  const [outdated, setOutdated] = useState<Outdated>();

  // Answers that come after the screen was left don't count: the draft has been closed.
  const latest = useLatest();
  const load = useCallback(() => {
    setRules(undefined);
    setOutdated(undefined);
    const reading = Promise.all([
      heldDraft().open(reportId),
      readRecord({
        action: exp.approveFlowAfTransOptionGet({ transId: 'EXP_REPORT' }),
        audit: audit(READ, '获取审批流审批选项'),
      }),
      readPropertyColumns({ isAudited: true }),
    ]);
    return latest(reading, ([opened, option, columns]) => {
      // Without the columns nobody would learn what is still to be filled in.
      if (!opened?.data || !columns) return setRules('failed');
      setRules({ columns, choosesApprovers: isOn(option?.entryApproverEnable) });
      void calculateAttribution(columns);
    });
  }, [latest, reportId]);
  useEffect(() => void load(), [load]);

  // Other screens change the draft, and a lost answer may hide that they did.
  const newest = useLatest();
  const readAgain = useCallback(
    (telling?: { isQuiet: boolean }) => {
      setOutdated(heldDraft().isOutdated() ? 'reading' : undefined);
      return newest(heldDraft().readAgain(telling), () =>
        setOutdated(heldDraft().isOutdated() ? 'failed' : undefined),
      );
    },
    [newest],
  );
  useReadAgain(useCallback(() => readAgain({ isQuiet: true }), [readAgain]));
  const freshness = useMemo(() => ({ outdated, readAgain: () => void readAgain() }), [outdated, readAgain]);

  const report: OpenReport | undefined = draft && typeof rules === 'object' ? { ...rules, draft } : undefined;
  // The service may have closed it meanwhile: it can be opened once more.
  return { report, freshness, hasFailed: rules !== undefined && !report, load };
}
