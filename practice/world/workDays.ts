import dayjs from 'dayjs';

const HOURS_A_DAY = 8;

interface Period {
  dateStart: string;
  dateEnd: string;
  /** 1: the first day is partial; 2: the last; 3: both; 4: every day. */
  partialDaysType?: number | null;
  partialDayHours?: number | null;
  halfDay?: number | null;
}

function* daysOf({ dateStart, dateEnd }: Period) {
  const last = dayjs(dateEnd);
  for (let day = dayjs(dateStart).startOf('day'); !day.isAfter(last); day = day.add(1, 'day')) yield day;
}

const isOff = (day: dayjs.Dayjs) => day.day() === 0 || day.day() === 6;

/** What a partial day counts. */
const partOf = ({ partialDayHours, halfDay }: Period) =>
  Number(halfDay) ? 0.5 : Number(partialDayHours ?? 0) / HOURS_A_DAY;

function sum(days: dayjs.Dayjs[], period: Period) {
  const type = Number(period.partialDaysType);
  const partial = type === 4 ? days.length : Math.min(days.length, type === 3 ? 2 : type ? 1 : 0);
  return days.length - partial + partial * partOf(period);
}

export const countWorkDays = (period: Period) =>
  sum(
    [...daysOf(period)].filter((day) => !isOff(day)),
    period,
  );

/** Some hours on each working day, and whole or partial days off. */
export function countOvertimeDays(period: Period & { workDayHours: number }) {
  const days = [...daysOf(period)];
  const off = days.filter(isOff);
  return ((days.length - off.length) * Number(period.workDayHours)) / HOURS_A_DAY + sum(off, period);
}
