import dayjs from 'dayjs';
import type { ComponentProps } from 'react';
import { TitleTag } from '../../components/TitleTag';
import { color } from '../../components/theme';

type Statuses = Record<string, { title: string; ink: string }>;

const STATUSES: Statuses = {
  0: { title: '待批准', ink: color.orange },
  2: { title: '已批准', ink: color.green },
  3: { title: '已驳回', ink: color.red },
};

/** After a month it no longer asks for attention. */
const RECENT_DAYS = 31;

interface Props extends Pick<ComponentProps<typeof TitleTag>, 'style'> {
  statusId?: string;
  /** Shown for a status that has no words of its own here, such as that of a withdrawn request. */
  statusName?: string;
  /** Of the request, where its age counts. */
  timeInsert?: string;
  /** Those of a request for approval, unless it is told. */
  statuses?: Statuses;
}

/** How far something has come that others decide on. */
export function StatusTag({ statusId = '', statusName, timeInsert, statuses = STATUSES, style }: Props) {
  const status = statuses[statusId] ?? (statusName && { title: statusName, ink: color.label });
  if (!status) return null;
  const isRecent = dayjs().diff(timeInsert, 'day') < RECENT_DAYS;
  return <TitleTag title={status.title} color={isRecent ? status.ink : color.placeholder} style={style} />;
}
