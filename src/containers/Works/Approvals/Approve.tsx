import { basicModelActions as basic } from '@vorund/korvo-basic-model/lib/actions';
import type { AfRequest } from '@vorund/korvo-basic-model/lib/records/afRequest';
import { useState } from 'react';
import { WorkCard } from '../../../components/list/WorkCard';
import { WorkList } from '../../../components/list/WorkList';
import { showHint } from '../../../components/toast';
import { prettyTimestamp } from '../../../helpers/prettyTime';
import { readList } from '../../../helpers/read';
import { useUser } from '../../../helpers/session';
import { ActionTag } from '../../../shared/approval/ActionTag';
import { StatusTag } from '../../../shared/approval/StatusTag';
import { stepsOf } from '../../../shared/approval/stepsOf';
import { isAudit, openToApprove, openToRead } from '../../../shared/approval/transactions';
import { type Period, periodRange } from '../../../shared/PeriodFilter';
import { WorkTabs } from '../../../shared/WorkTabs';

const TABS = [
  { key: 'suspended', title: '待我审的', read: () => readList(basic.approveMySuspendedListGet()) },
  {
    key: 'approved',
    title: '我已审的',
    hasPeriod: true,
    read: (period: Period) =>
      readList(basic.approveMyProcessedListGet({ ...periodRange(period), type: 'ALL' })),
  },
  {
    key: 'review',
    title: '抄送我的',
    read: () => readList(basic.approveMyAsViewerListGet(periodRange('month'))),
  },
];

/** What waits for the user's decision, what has had it, and what the user is informed of. */
export default function Approve() {
  const { session } = useUser();
  const [activeTabKey, setActiveTabKey] = useState('suspended');
  const [period, setPeriod] = useState<Period>('month');

  function decide(request: AfRequest) {
    if (isAudit(request)) return showHint('请到[报销管控]模块中操作');
    openToApprove(request, (tab) => tab === 'approved' && setActiveTabKey(tab));
  }

  const waiting = (request: AfRequest) => (
    <WorkCard
      title={request.subject}
      time={prettyTimestamp(request.timeInsert)}
      summary={request.abstractDatabase}
      onPress={() => decide(request)}
    >
      <ActionTag title={isAudit(request) ? '审计' : '审批'} />
    </WorkCard>
  );

  const decided = (request: AfRequest) => {
    const [own] = stepsOf(request, session?.userId);
    return (
      <WorkCard
        title={request.subject}
        time={prettyTimestamp(own?.processTime)}
        summary={request.abstractDatabase}
        onPress={() => openToRead(request, 'self-approve')}
      >
        <StatusTag statusId={request.statusId} timeInsert={request.timeInsert} />
      </WorkCard>
    );
  };

  return (
    <WorkTabs
      tabs={TABS}
      activeKey={activeTabKey}
      onChange={setActiveTabKey}
      period={period}
      onPeriodChange={setPeriod}
    >
      {({ key, read }) => (
        <WorkList
          load={() => read(period)}
          idOf={({ requestId }) => requestId}
          renderItem={key === 'suspended' ? waiting : decided}
        />
      )}
    </WorkTabs>
  );
}
