import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { ExpenseReport, ReportHead } from '@vorund/korvo-exp-model/lib/records/report';
import { useState } from 'react';
import { WorkList } from '../../../components/list/WorkList';
import { color } from '../../../components/theme';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { ActionTag } from '../../../shared/approval/ActionTag';
import { type Period, periodRange } from '../../../shared/PeriodFilter';
import { WorkTabs } from '../../../shared/WorkTabs';
import { AuditCard } from './AuditCard';

const APPROVAL = 'Std.ExpenseReportApprove';

const record = (methodName: string, content: string) => ({
  uiId: 'Std.Desktop.ExpenseReportAuditList',
  scId: 'Std.ClassExpReport',
  methodName,
  content: `手机端：${content}`,
});

/** An approver has reports of their own to decide on: those wait in the inbox. */
async function readWaiting() {
  const reports = await readList<ExpenseReport>({
    action: exp.expReportMySuspendedListGet(),
    audit: record('获取我的挂起报销单列表', '获取待审全部记录'),
  });
  return reports?.filter(({ afRequest }) => afRequest?.approvalModuleId !== APPROVAL);
}

const AUDITED = [
  {
    key: 'passed',
    title: '通过',
    hasPeriod: true,
    get: exp.expReportAuditPassedListGet,
    name: '审计通过',
    status: { title: '√ 审计通过', ink: color.green },
  },
  {
    key: 'failed',
    title: '未通过',
    hasPeriod: true,
    get: exp.expReportAuditFailedListGet,
    name: '审计未通过',
    status: { title: '× 未通过', ink: color.red },
  },
];

function readAudited({ get, name }: (typeof AUDITED)[number], period: Period) {
  const range = periodRange(period);
  return readList<ReportHead>({
    action: get(range),
    audit: record(`获取${name}列表`, `获取从${range.dateFrom}到${range.dateTo}${name}列表`),
  });
}

const TABS = [{ key: 'suspended', title: '待审计' }, ...AUDITED];

/** The reports that an auditor has to look through, and has looked through. */
export default function ExpReport({ navigation }: ScreenProps<'ExpReport'>) {
  const [activeTabKey, setActiveTabKey] = useState('suspended');
  const [period, setPeriod] = useState<Period>('month');

  function open(tab: string) {
    setPeriod('month');
    setActiveTabKey(tab);
  }

  const waiting = ({ head, afRequest }: ExpenseReport) =>
    head && (
      <AuditCard
        head={head}
        status={{ title: '待批准', ink: color.orange }}
        onPress={() =>
          head.id != null &&
          navigation.navigate('ExpReportApprove', {
            context: 'manage',
            requestId: afRequest?.requestId,
            reportId: head.id,
            onDone: open,
          })
        }
      >
        <ActionTag title="审计" />
      </AuditCard>
    );

  return (
    <WorkTabs tabs={TABS} activeKey={activeTabKey} onChange={open} period={period} onPeriodChange={setPeriod}>
      {({ key }) => {
        const audited = AUDITED.find((one) => one.key === key);
        return audited ? (
          <WorkList
            load={() => readAudited(audited, period)}
            idOf={({ id }) => id}
            renderItem={(head) => (
              <AuditCard
                head={head}
                status={audited.status}
                onPress={() =>
                  navigation.navigate('ExpReportDetail', { context: 'manage', reportId: head.id })
                }
              />
            )}
          />
        ) : (
          <WorkList
            load={readWaiting}
            idOf={({ head }) => head?.id}
            renderItem={(one) => waiting(one) ?? null}
          />
        );
      }}
    </WorkTabs>
  );
}
