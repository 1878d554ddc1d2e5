import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import type { Id } from '@vorund/korvo-util';
import { AppText } from '../../../components/AppText';
import { askToDelete } from '../../../components/ask';
import { BottomBar } from '../../../components/BottomBar';
import { Button } from '../../../components/Button';
import { IconDelete, IconSubmit } from '../../../components/icons';
import { color, type } from '../../../components/theme';
import { perform } from '../../../helpers/perform';
import { listOf } from '../../../helpers/records';
import { navigation } from '../../../navigation/navigation';
import { whenExpensesAreSetUp } from '../../../shared/whenExpensesAreSetUp';
import { audit, DELETE } from '../audit';
import { readDrafts, submitReport } from '../submitReport';
import { ReportCard } from './ReportCard';
import { ReportCards } from './ReportCards';

const remove = (reportId?: Id) =>
  perform({
    action: exp.myExpReportDelete({ reportId }),
    audit: audit(DELETE, '删除报销单', `删除报销单id ${reportId} 的报销单`),
    busy: '正在删除...',
    done: '已删除',
  });

const DRAFT = { title: '草稿', ink: color.label };

/** The employee's reports that are still being written. */
export function OwnDrafts({ onSubmitted }: { onSubmitted(): void }) {
  async function submit(reportId?: Id) {
    if (await submitReport(reportId)) onSubmitted();
  }

  const begin = () => void whenExpensesAreSetUp(() => navigation.navigate('SelfExpReportDraftAdd'));

  function card(report: ExpenseReport) {
    const { head } = report;
    const approvers = listOf(report.approvers);
    const reportId = head?.id;
    const askToRemove = () => askToDelete(undefined, () => void remove(reportId));
    return (
      <ReportCard
        report={report}
        status={DRAFT}
        onPress={() =>
          navigation.navigate('SelfExpReportDraftModify', {
            reportId,
            onDone: (tab) => tab === 'report' && onSubmitted(),
          })
        }
        acts={[
          { title: '删除', Icon: IconDelete, isDanger: true, does: askToRemove },
          { title: '提交', Icon: IconSubmit, does: () => void submit(reportId) },
        ]}
      >
        {approvers.length > 0 && (
          <AppText style={{ fontSize: type.small, color: color.label }}>
            审批人：{approvers.map(({ approverName }) => approverName).join(', ')}
          </AppText>
        )}
      </ReportCard>
    );
  }

  return (
    <>
      <ReportCards load={readDrafts} renderReport={card} />
      <BottomBar>
        <Button title="添加报销单" onPress={begin} style={{ flex: 1 }} />
      </BottomBar>
    </>
  );
}
