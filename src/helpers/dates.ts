import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import { asDay } from '../components/form/period';

export const MONTH = 'month';

const DAY = 'YYYY-MM-DD';

export const clearTime = (date: Dayjs) => date.startOf('day');

export const getToday = () => clearTime(dayjs());

/** As services and rows write it. */
export const today = () => getToday().format(DAY);

/** The last day to ask a list for. Its times are China's, where it may already be tomorrow. */
export function lastDay() {
  const inChina = new Date(Date.now() + 8 * 3_600_000).toISOString().slice(0, DAY.length);
  return [inChina, today()].sort()[1];
}

export function getDate(value?: ConfigType, format = DAY, fallback?: string): string | null {
  const date = asDay(value) || fallback;
  return date ? dayjs(date).format(format) : null;
}

export function getMomentDate(value?: ConfigType, format?: string, fallback?: string): Dayjs | null {
  const text = getDate(value, format, fallback);
  return text ? dayjs(text) : null;
}

/** The services' date for "since the beginning". */
export const getDateFrom = (value?: ConfigType, format?: string) => getDate(value, format, '1970-01-01');

/** The services' date for "until further notice". */
export const getDateTo = (value?: ConfigType, format?: string) => getDate(value, format, '9998-12-31');

/** The date, or else today. */
const dateOrToday = (value?: ConfigType) => dayjs(value || undefined);

export const getMonthAgo = (value?: ConfigType, months = 1) =>
  dateOrToday(value).subtract(months, MONTH).format(DAY);
export const getOneMonthAgo = (value?: ConfigType) => getMonthAgo(value, 1);
export const getThreeMonthAgo = (value?: ConfigType) => getMonthAgo(value, 3);
export const getOneYearAgo = (value?: ConfigType) => getMonthAgo(value, 12);

export const getMonthStart = (value?: ConfigType) => dateOrToday(value).startOf(MONTH).format(DAY);
export const getMonthEnd = (value?: ConfigType) => dateOrToday(value).endOf(MONTH).format(DAY);

/** Calendar days from the first date to the second. */
export const getDateDuration = (first: ConfigType, second: ConfigType) =>
  clearTime(dayjs(asDay(second))).diff(clearTime(dayjs(asDay(first))), 'day');

/** Whether a day has yet to come. */
export const isAhead = (value?: ConfigType) => getDateDuration(today(), value) > 0;

export const within30Days = (value?: ConfigType) => !value || getDateDuration(value, dayjs()) <= 30;

const NEAR_DAYS: Record<number, string> = { [-1]: '明天', 0: '今天', 1: '昨天' };

export function getDateAlias(value?: ConfigType, far = 'YY年MM月DD日', empty = ''): string {
  if (!value) return empty;
  const [date, now] = [dayjs(value), dayjs()];
  const near = NEAR_DAYS[getDateDuration(date, now)];
  if (near) return near;
  if (date.isSame(now, MONTH)) return date.format('DD日');
  return date.format(date.isSame(now, 'year') ? 'MM月DD日' : far);
}

export const getDateTimeAlias = getDateAlias;

/** For what cannot lie ahead: a record of today can have tomorrow's date where the day begins later than in China. */
export const getPastDateAlias = (value?: ConfigType) => getDateAlias(isAhead(value) ? today() : value);

export function getDateWeekAlias(value?: ConfigType, far = 'YYYY年MM月DD日', empty = ''): string {
  if (!value) return empty;
  const [date, now] = [dayjs(value), dayjs()];
  const days = getDateDuration(date, now);
  if (NEAR_DAYS[days]) return NEAR_DAYS[days];
  if (days > 1 && days < 7) return `星期${'日一二三四五六'[date.day()]}`;
  return date.format(date.isSame(now, 'year') ? 'MM月DD日' : far);
}
