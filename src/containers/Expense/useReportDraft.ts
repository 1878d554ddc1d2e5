import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { PropertyCell, PropertyColumn } from '@vorund/korvo-exp-model/lib/records/property';
import type { ReportDraft, ReportHead } from '@vorund/korvo-exp-model/lib/records/report';
import { type Id, takeTurns } from '@vorund/korvo-util';
import { useCallback, useEffect, useRef, useState } from 'react';
import { type Performance, perform } from '../../helpers/perform';
import { readList, readRecord } from '../../helpers/read';
import { useUser } from '../../helpers/session';
import { changeAudit, openAudit, readAudit, submitAudit } from './draftAudit';

type Approvers = NonNullable<ReportDraft['approvers']>;

/** The report that the service holds open. It gets one change at a time, and everything else waits for the last one. */
export function useReportDraft(reportId?: Id) {
  const { session } = useUser();
  const [draft, setDraft] = useState<ReportDraft>();
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const [columns, setColumns] = useState<PropertyColumn[]>([]);
  const [choosesApprovers, setChoosesApprovers] = useState(false);
  const head = useRef<ReportHead>({});

  const [inTurn] = useState(takeTurns);

  const send = useCallback((performance: Performance) => inTurn(() => perform(performance)), [inTurn]);

  const put = useCallback((patch: ReportDraft) => setDraft((now) => ({ ...now, ...patch })), []);

  const load = useCallback(async () => {
    setState('loading');
    const [opened, option, cols] = await Promise.all([
      send({
        action: exp.expReportDraftOpen({ reportId, readOnly: 0 }),
        audit: openAudit(reportId),
        busy: '正在打开...',
      }),
      readRecord(exp.approveFlowAfTransOptionGet({ transId: 'EXP_REPORT' })),
      readList<PropertyColumn>(exp.expenseSetupPropertyColsGet()),
    ]);
    setChoosesApprovers(option?.entryApproverEnable === 1);
    setColumns(cols ?? []);
    if (opened) {
      head.current = opened.data?.head ?? {};
      setDraft(opened.data ?? {});
    }
    setState(opened ? 'loaded' : 'failed');
    if (!opened) return;

    const held: PropertyCell[] | undefined = opened.data?.property;
    const property = held?.length ? held : (cols ?? []).map(({ colId }) => ({ colId }));
    const calculated = await send({
      action: exp.expenseSetupPropertyFormulaCalculate({ enoId: session?.enoId, property }),
      audit: readAudit('计算费用属性规则'),
    });
    if (!calculated) return;
    const stored = await send({
      action: exp.expReportDraftPropertyUpdate({ property: calculated.data ?? [] }),
      audit: changeAudit('更新费用属性'),
    });
    if (stored) put({ property: stored.data });
  }, [session?.enoId, reportId, send, put]);
  useEffect(() => void load(), [load]);

  return {
    draft,
    state,
    load,
    columns,
    choosesApprovers,
    /** Only the newest head is sent: what was typed meanwhile is in it. */
    changeHead(patch: ReportHead) {
      head.current = { ...head.current, ...patch };
      const mine = head.current;
      void inTurn(async () => {
        if (mine !== head.current) return;
        await perform({
          action: exp.expReportDraftHeadUpdate({ head: mine }),
          audit: changeAudit('更新报销单草稿头'),
        });
      });
    },
    async setApprovers(approvers: Approvers) {
      put({ approvers });
      await send({
        action: exp.expReportDraftApproversSet({ approvers }),
        audit: changeAudit('设置报销单草稿审批人'),
      });
    },
    save: (busy: string, done?: string) =>
      send({
        action: exp.expReportDraftSave(),
        audit: changeAudit('保存报销单草稿'),
        busy,
        done,
      }),
    submit: () =>
      send({
        action: exp.myExpReportSubmit({ reportId }),
        audit: submitAudit(reportId),
        busy: '正在提交...',
        done: '已提交',
      }),
    close: () => send({ action: exp.expReportDraftClose(), audit: readAudit('关闭报销单草稿') }),
  };
}
