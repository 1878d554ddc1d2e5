import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { PropertyColumn } from '@vorund/korvo-exp-model/lib/records/property';
import type { Id } from '@vorund/korvo-util';
import { useCallback, useEffect, useState } from 'react';
import { useReadAgain } from '../../../components/list/changes';
import { useLatest } from '../../../components/useLatest';
import { readList, readRecord } from '../../../helpers/read';
import { useStore } from '../../../helpers/store';
import { audit, READ } from '../audit';
import { calculateAttribution, openDraft, readDraftAgain } from './openDraft';

/** Opens a report for editing, and follows what every screen changes in it. Gives no other report's draft. */
export function useReportDraft(reportId?: Id) {
  const draft = useStore(({ expReportDraft }) => expReportDraft.draft);
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const [columns, setColumns] = useState<PropertyColumn[]>([]);
  const [choosesApprovers, setChoosesApprovers] = useState(false);

  // Answers that come after the screen was left don't count: the draft has been closed.
  const latest = useLatest();
  const load = useCallback(() => {
    setState('loading');
    const reading = Promise.all([
      openDraft(reportId),
      readRecord({
        action: exp.approveFlowAfTransOptionGet({ transId: 'EXP_REPORT' }),
        audit: audit(READ, '获取审批流审批选项'),
      }),
      readList<PropertyColumn>({
        action: exp.expenseSetupPropertyColsGet(),
        audit: audit(READ, '获取费用属性列们'),
      }),
    ]);
    return latest(reading, ([opened, option, read]) => {
      setChoosesApprovers(option?.entryApproverEnable === 1);
      setColumns(read ?? []);
      // Without the columns nobody would learn what is still to be filled in.
      const isOpen = Boolean(opened?.data && read);
      setState(isOpen ? 'loaded' : 'failed');
      if (isOpen) void calculateAttribution(read ?? []);
    });
  }, [latest, reportId]);
  useEffect(() => void load(), [load]);

  // Other screens change the draft, and a lost answer may hide that they did.
  const readAgain = useCallback(() => readDraftAgain({ isQuiet: true }), []);
  useReadAgain(readAgain);

  const isLoaded = state === 'loaded';
  return {
    draft: (isLoaded && draft) || undefined,
    // The service may have closed it meanwhile: it can be opened once more.
    state: isLoaded && !draft ? 'failed' : state,
    load,
    columns,
    choosesApprovers,
  };
}
