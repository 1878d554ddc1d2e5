import { RadioGroup } from '../components/form/RadioGroup';
import { getDateFrom, getMonthAgo, lastDay } from '../helpers/dates';

const PERIODS = [
  { key: 'month', title: '1个月内', months: 1 },
  { key: 'quarter', title: '3个月内', months: 3 },
  { key: 'year', title: '1年内', months: 12 },
  { key: 'all', title: '全部' },
] as const;

export type Period = (typeof PERIODS)[number]['key'];

/** The first and the last day of a period that ends today. */
export function periodRange(key: Period) {
  const period = PERIODS.find((one) => one.key === key);
  return {
    dateFrom: period && 'months' in period ? getMonthAgo(undefined, period.months) : getDateFrom(),
    dateTo: lastDay(),
  };
}

interface Props {
  value: Period;
  onChange(period: Period): void;
}

/** How far back a list of work reaches. */
export const PeriodFilter = ({ value, onChange }: Props) => (
  <RadioGroup
    label="时间"
    isSmall
    items={[...PERIODS]}
    value={value}
    onChange={(key) => onChange(key as Period)}
  />
);
