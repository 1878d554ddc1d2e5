import type { WorkEvent } from '@vorund/korvo-hr-model/lib/records/workEvent';
import { WorkCard } from '../../components/list/WorkCard';
import { color } from '../../components/theme';
import { prettyTimestamp } from '../../helpers/prettyTime';
import { StatusTag } from '../../shared/approval/StatusTag';
import { EVENT_KINDS } from './eventKinds';

const STATUSES = {
  1: { title: '已提交', ink: color.orange },
  2: { title: '已处理-接受', ink: color.green },
  3: { title: '已处理-拒绝', ink: color.red },
};

/** What the company has received, and made of it. */
export const SubmittedCard = ({ event }: { event: WorkEvent }) => (
  <WorkCard
    title={event.eventType && EVENT_KINDS[event.eventType]?.title}
    time={prettyTimestamp(event.timeInsert)}
    summary={event.abstractStr}
  >
    <StatusTag statusId={String(event.status)} timeInsert={event.timeInsert} statuses={STATUSES} />
  </WorkCard>
);
