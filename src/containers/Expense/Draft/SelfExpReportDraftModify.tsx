import type { ReportDraft } from '@vorund/korvo-exp-model/lib/records/report';
import type { Employee } from '@vorund/korvo-hr-model/lib/records/employee';
import { useRef } from 'react';
import { BottomBar } from '../../../components/BottomBar';
import { Button } from '../../../components/Button';
import { RecordForm } from '../../../components/form/RecordForm';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { HeaderTextButton } from '../../../components/HeaderButtons';
import { OutdatedContext } from '../../../components/list/changes';
import { EmptyList } from '../../../components/list/EmptyList';
import { OpensForms } from '../../../components/list/OpensForms';
import { showFailure } from '../../../components/toast';
import { listOf } from '../../../helpers/records';
import { noteScreen } from '../../../navigation/navigation';
import type { ScreenProps } from '../../../navigation/routes';
import { useHeader } from '../../../navigation/useHeader';
import { useLeave } from '../../../navigation/useLeave';
import { lacksAttribution } from '../Attribution/attribution';
import { UPDATE } from '../audit';
import { submitReport } from '../submitReport';
import { saveDraft } from './draftChanges';
import { type DraftFields, draftRows } from './draftRows';
import { heldDraft } from './heldDraft';
import { useReportDraft } from './useReportDraft';

const QUESTION = { title: '是否保存报销单？', message: '不保存将丢失编辑内容' };

const fieldsOf = ({ head, approvers }: ReportDraft): DraftFields => ({
  purpose: head?.purpose,
  description: head?.description,
  payee: head?.payeeEnoName
    ? { fullname: head.payeeEnoName, primaryEnoId: head.payeeEnoId ?? undefined }
    : null,
  employees: listOf(approvers).map(
    ({ approverPid, approverName }) => ({ pid: approverPid, fullname: approverName }) as Employee,
  ),
});

/** A report that is still being put together. The service holds it, and gets every change at once. */
export default function SelfExpReportDraftModify({ route }: ScreenProps<'SelfExpReportDraftModify'>) {
  const { reportId, onDone } = route.params;
  const { report, freshness, hasFailed, load } = useReportDraft(reportId);
  const isSubmitted = useRef(false);
  const form = useRecordForm<DraftFields>(
    report && fieldsOf(report.draft),
    () => (report ? draftRows(report) : []),
    { isQuiet: true },
  );

  function isComplete() {
    if (report && lacksAttribution(report.columns, 'reporter', report.draft.property)) {
      showFailure('请检查费用归属');
      return false;
    }
    return form.validate() !== undefined;
  }

  const save = async () => isComplete() && saveDraft('正在保存...', '已保存');

  async function submit() {
    const isStillHere = noteScreen();
    if (!isComplete() || !(await saveDraft('正在提交...')) || !isStillHere()) return false;
    isSubmitted.current = Boolean(await submitReport(reportId, UPDATE));
    if (!isSubmitted.current) await heldDraft().reopen();
    return isSubmitted.current;
  }

  const { saveAndLeave, leaveAfter } = useLeave({
    question: () => (heldDraft().hasChanged() ? QUESTION : undefined),
    save,
    async close() {
      // The person need not wait for this. Opening the next draft does.
      void heldDraft().close();
      onDone?.(isSubmitted.current ? 'report' : undefined);
    },
  });

  useHeader({ right: <HeaderTextButton title="保存" onPress={saveAndLeave} /> });

  if (hasFailed) return <EmptyList text="未能读取" onRetry={load} />;
  return (
    <OutdatedContext value={freshness}>
      <RecordForm
        form={form}
        footer={
          <BottomBar>
            <OpensForms style={{ flex: 1 }}>
              <Button title="提交" onPress={() => leaveAfter(submit)} />
            </OpensForms>
          </BottomBar>
        }
      />
    </OutdatedContext>
  );
}
