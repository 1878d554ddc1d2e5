import dayjs from 'dayjs';

/** The services write times in local time. */
export const now = () => dayjs().format('YYYY-MM-DD HH:mm:ss');

/** Whether a time lies on or between two days; a side that is not given is open. */
export const isWithin = (time = '', dateFrom?: string, dateTo?: string) =>
  (!dateFrom || time >= dateFrom) && (!dateTo || time.slice(0, 10) <= dateTo);
