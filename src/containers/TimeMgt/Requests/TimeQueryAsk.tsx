import type { AfRequest } from '@vorund/korvo-basic-model/lib/records/afRequest';
import { timeModelActions as time } from '@vorund/korvo-time-model/lib/actions';
import { useState } from 'react';
import { View } from 'react-native';
import { SegmentedFilter } from '../../../components/list/SegmentedFilter';
import { WorkCard } from '../../../components/list/WorkCard';
import { WorkList } from '../../../components/list/WorkList';
import { prettyTimestamp } from '../../../helpers/prettyTime';
import { readList } from '../../../helpers/read';
import type { ScreenProps } from '../../../navigation/routes';
import { documentOf } from '../../../shared/approval/transactions';
import { type Period, PeriodFilter, periodRange } from '../../../shared/PeriodFilter';

const TABS = [
  { key: 'suspended', title: '待批', approveStatusId: '0' },
  { key: 'approved', title: '批准', approveStatusId: '2' },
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
  // What names no application could not be opened.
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

  // Only the tab in sight has its list, so that opening a tab reads it anew.
  return (
    <SegmentedFilter tabs={TABS} activeKey={activeKey} onChange={setActiveKey}>
      {TABS.map(({ key, approveStatusId }) => {
        if (key !== activeKey) return null;
        const hasPeriod = key === 'approved';
        const shown = hasPeriod ? period : 'all';
        return (
          <View key={key} style={{ flex: 1 }}>
            {hasPeriod && <PeriodFilter value={period} onChange={setPeriod} />}
            <WorkList
              key={shown}
              load={() => readRequests(approveStatusId, shown)}
              idOf={({ requestId }) => requestId}
              renderItem={card}
            />
          </View>
        );
      })}
    </SegmentedFilter>
  );
}
