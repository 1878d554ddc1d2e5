import { Fragment, type ReactNode, useState } from 'react';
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
  /** The list. Choosing a period reads it anew, be it the same one. */
  children: ReactNode;
}

/** How far back a list of work reaches. */
export function PeriodFilter({ value, onChange, children }: Props) {
  const [choices, setChoices] = useState(0);
  function choose(key: string) {
    setChoices(choices + 1);
    onChange(key as Period);
  }
  return (
    <>
      <RadioGroup label="时间" isSmall items={[...PERIODS]} value={value} onChange={choose} />
      <Fragment key={choices}>{children}</Fragment>
    </>
  );
}
