import dayjs from 'dayjs';
import { lastDayFrom } from '../../../components/form/period';
import { getDate } from '../../../helpers/dates';

type Day = string | null | undefined;

/** What can be chosen, counted from today. */
export const yearsAround = (before = 10, after = 10) => ({
  minDate: dayjs().subtract(before, 'year').format('YYYY-MM-DD'),
  maxDate: dayjs().add(after, 'year').format('YYYY-MM-DD'),
});

/** The row of a period's last day, which can be chosen once the first is known. */
export const lastDayAfter = (start: Day, firstTitle: string, lastTitle: string) => ({
  ...lastDayFrom(start, `${lastTitle}不能小于${firstTitle}，请重新选择`),
  maxDate: yearsAround().maxDate,
  disabled: !start,
  disabledText: `请首先选择${firstTitle}`,
});

export const monthOf = (day: Day) => getDate(day, 'YYYY年MM月') ?? '';

export const period = (first: Day, last: Day, joint: string) =>
  [first, last].map((day) => getDate(day, 'YYYY-MM') ?? '').join(joint);

interface Deducted {
  deductMonthFrom?: string;
  deductMonthTo?: string;
}

/** Nothing until the service has worked them out. */
export const deductedMonths = ({ deductMonthFrom, deductMonthTo }: Deducted) =>
  [deductMonthFrom, deductMonthTo].filter(Boolean).map(monthOf).join(' - ');
