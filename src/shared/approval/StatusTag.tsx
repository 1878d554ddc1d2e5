import dayjs from 'dayjs';
import type { ComponentProps } from 'react';
import { TitleTag } from '../../components/TitleTag';
import { color } from '../../components/theme';

const STATUSES: Record<string, { title: string; ink: string }> = {
  0: { title: '待批准', ink: color.orange },
  2: { title: '已批准', ink: color.green },
  3: { title: '已驳回', ink: color.red },
};

/** After a month it no longer asks for attention. */
const RECENT_DAYS = 31;

interface Props extends Pick<ComponentProps<typeof TitleTag>, 'style'> {
  statusId?: string;
  /** Of the request, where its age counts. */
  timeInsert?: string;
}

/** How far a request for approval has come. */
export function StatusTag({ statusId = '', timeInsert, style }: Props) {
  const status = STATUSES[statusId];
  if (!status) return null;
  const isRecent = dayjs().diff(timeInsert, 'day') < RECENT_DAYS;
  return <TitleTag title={status.title} color={isRecent ? status.ink : color.placeholder} style={style} />;
}
