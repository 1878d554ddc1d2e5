import type { AfRequest } from '@vorund/korvo-basic-model/lib/records/afRequest';
import { timeModelActions as time } from '@vorund/korvo-time-model/lib/actions';
import { useState } from 'react';
import { WorkCard } from '../../../components/list/WorkCard';
import { WorkList } from '../../../components/list/WorkList';
import { prettyTimestamp } from '../../../helpers/prettyTime';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { documentOf } from '../../../shared/approval/transactions';
import { type Period, periodRange } from '../../../shared/PeriodFilter';
import { WorkTabs } from '../../../shared/WorkTabs';

const TABS = [
  { key: 'suspended', title: '待批', approveStatusId: '0' },
  { key: 'approved', title: '批准', approveStatusId: '2', hasPeriod: true },
  { key: 'denied', title: '未批准', approveStatusId: '1' },
];

async function readRequests(approveStatusId: string, period: Period) {
  const range = periodRange(period);
  const entries = await readList<{ request?: AfRequest }>({
    action: time.timeAskQuery({ approveStatusId, ...range }),
    audit: {
      uiId: 'Std.Desktop.TimeQueryAsk',
      scId: 'Std.ClassTimeAsk',
      methodName: '时间申请查询',
      content: `手机端: 查询审批状态id ${approveStatusId}, 从${range.dateFrom}到${range.dateTo}的时间申请`,
    },
  });
  // A request that names no application could not be opened.
  return entries?.flatMap(({ request }) => (request && documentOf(request) ? request : []));
}

/** The requests of the whole company for leave, overtime and the like. */
export default function TimeQueryAsk({ navigation }: ScreenProps<'TimeQueryAsk'>) {
  const [activeKey, setActiveKey] = useState('suspended');
  const [period, setPeriod] = useState<Period>('month');

  const card = (request: AfRequest) => (
    <WorkCard
      title={request.subject}
      time={prettyTimestamp(request.timeInsert)}
      summary={request.abstractDatabase}
      onPress={() => {
        const document = documentOf(request);
        if (document) navigation.navigate('TimeAskDetail', { ...document, context: 'manage' });
      }}
    />
  );

  return (
    <WorkTabs
      tabs={TABS}
      activeKey={activeKey}
      onChange={setActiveKey}
      period={period}
      onPeriodChange={setPeriod}
    >
      {({ approveStatusId, hasPeriod }) => (
        <WorkList
          load={() => readRequests(approveStatusId, hasPeriod ? period : 'all')}
          idOf={({ requestId }) => requestId}
          renderItem={card}
        />
      )}
    </WorkTabs>
  );
}
