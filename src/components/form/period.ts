import dayjs, { type ConfigType } from 'dayjs';

type Day = string | null | undefined;

/** Services send some days as midnight of universal time, which is the evening before on a phone in America. */
export const asDay = (value?: ConfigType) =>
  typeof value === 'string' ? value.replace(/T00:00:00(\.0+)?Z$/, '') : value;

/** A day as its row shows it and the form hands it on. */
export const dayText = (day: string, format = 'YYYY-MM-DD') => dayjs(asDay(day)).format(format);

/** The row of the last day of a period that begins with `start`: it may be the same day, and never an earlier one. */
export const lastDayFrom = (start: Day, message = '截止日期须大于开始日期') => ({
  row: 'date' as const,
  minDate: start || undefined,
  defaultDate: start || undefined,
  check: (end: Day) => (start && end && dayText(end) < dayText(start) ? message : undefined),
});
