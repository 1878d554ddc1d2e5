import dayjs from 'dayjs';
import { getDateDuration } from './dates';

interface Labels {
  /** For today, yesterday and the day before. */
  near: [string, string, string];
  month: string;
  year: string;
  far: string;
}

/** Tells when something happened, as shortly as its distance from now allows. */
const label =
  ({ near, month, year, far }: Labels) =>
  (timestamp: unknown): string => {
    const [time, now] = [dayjs(timestamp as string), dayjs()];
    if (typeof timestamp !== 'string' || !time.isValid()) return '';
    const elapsed = now.diff(time);
    if (elapsed >= 0 && elapsed <= 60_000) return '刚刚';
    const others = time.isSame(now, 'month') ? month : time.isSame(now, 'year') ? year : far;
    return time.format(near[getDateDuration(time, now)] ?? others);
  };

export const prettyTime = label({
  near: ['今天', '昨天', '前天'],
  month: 'D日',
  year: 'M月D日',
  far: 'YY年M月D日',
});

export const prettyTimestamp = prettyTime;

export const prettyChatListTimestamp = label({
  near: ['HH:mm', '昨天', '前天'],
  month: 'MM-DD',
  year: 'MM-DD',
  far: 'YYYY-MM-DD',
});

export const prettyMessageTimestamp = label({
  near: ['HH:mm', '昨天 HH:mm', '前天 HH:mm'],
  month: 'MM-DD HH:mm',
  year: 'MM-DD HH:mm',
  far: 'YYYY-MM-DD HH:mm',
});

/** The first day of what is valid from then on. */
export function aliasDateFrom(timestamp: unknown): string {
  const time = dayjs(timestamp as string);
  if (typeof timestamp !== 'string' || !time.isValid()) return '';
  const date = time.format('YYYY-MM-DD');
  return date === '1970-01-01' ? '自始' : date;
}
