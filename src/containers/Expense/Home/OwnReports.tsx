import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import { ask } from '../../../components/ask';
import { IconDelete, IconMoveTo } from '../../../components/icons';
import { perform } from '../../../helpers/perform';
import { readList } from '../../../helpers/read';
import { navigation } from '../../../navigation/navigation';
import { audit, CLOSE, COPY, READ } from '../audit';
import { newestDraft } from '../NewReport/newestDraft';
import { lastHalfYear } from '../Receipt/ownReceipts';
import { DENIED, IN_APPROVAL, reportStatus } from '../reportStatus';
import { ApproverRows } from './ApproverRows';
import { inOrder } from './inOrder';
import { ReportCard } from './ReportCard';
import { ReportCards } from './ReportCards';

async function readReports() {
  const reports = await readList<ExpenseReport>({
    action: exp.myExpReportListGet(lastHalfYear()),
    audit: audit(READ, '获取我已提交的报销单列表', '获取半年内我已提交的报销单列表'),
  });
  return reports && inOrder(reports);
}

/** What can still be done with a report that was denied. */
function actsOf(id: unknown) {
  const copy = () =>
    perform({
      action: exp.myExpReportCopyToDraft({ oldReportId: id }),
      audit: audit(COPY, '复制到草稿', `复制报销单id ${id}的报销单到草稿`),
      busy: '正在复制到草稿...',
      done: '已复制到草稿',
      arrived: newestDraft,
    });
  const close = () =>
    perform({
      action: exp.myExpReportClose({ reportId: id }),
      audit: audit(CLOSE, '关闭报销单', `关闭报销单id ${id}的报销单`),
      busy: '正在放入垃圾桶...',
      done: '已放入垃圾桶',
    });
  const askToClose = () =>
    ask(
      '确定放进垃圾桶吗？',
      undefined,
      { text: '取消' },
      { text: '删除', isDanger: true, does: () => void close() },
    );
  return [
    { title: '复制到草稿', Icon: IconMoveTo, does: () => void copy() },
    { title: '放入垃圾桶', Icon: IconDelete, isDanger: true, does: askToClose },
  ];
}

function card(report: ExpenseReport) {
  const { id, ...head } = report.head ?? {};
  const statusId = String(head.statusId);
  return (
    <ReportCard
      report={report}
      status={reportStatus(statusId)}
      acts={statusId === DENIED ? actsOf(id) : undefined}
      onPress={() => navigation.navigate('ExpReportDetail', { context: 'self-apply', reportId: id })}
    >
      {[IN_APPROVAL, DENIED].includes(statusId) && <ApproverRows approvers={report.approvers} />}
    </ReportCard>
  );
}

/** What the employee has submitted in the last half year, and how far it has come. */
export const OwnReports = () => <ReportCards load={readReports} renderReport={card} />;
