import dayjs, { type Dayjs } from 'dayjs';
import { lazy } from 'react';
import type { FormRowProps } from './FormRow';
import { WheelRow } from './WheelRow';

const DatePicker = lazy(async () => ({ default: (await import('./wheels')).DatePicker }));

interface Props extends Omit<FormRowProps, 'icon' | 'borderBottomEnable'> {
  /** A date in any form that dayjs reads. */
  value?: string | null;
  /** How the date is shown and reported. */
  dateFormat?: string;
  /** Where the picker starts while there is no value; today when absent. */
  defaultDate?: string;
  minDate?: string;
  maxDate?: string;
  placeholder?: string;
  disabled?: boolean;
  disabledText?: string;
  hiddenBorderBottom?: boolean;
  onChange?(date: string | null): void;
}

const dayOf = (date?: string | Dayjs) => dayjs(date).startOf('day').toDate();

/** The picker wants limits, however far. */
const FIRST_DAY = '1800-01-01';
const lastDay = () => dayjs().add(100, 'year');

/** A day. */
export function DateSelectRow({ dateFormat = 'YYYY-MM-DD', hiddenBorderBottom = false, ...props }: Props) {
  const { value, defaultDate, minDate = '1970-01-01', maxDate, onChange, ...row } = props;
  return (
    <WheelRow
      {...row}
      value={value && dayjs(value).format(dateFormat)}
      borderBottomEnable={!hiddenBorderBottom}
    >
      {(wheel) => (
        <DatePicker
          {...wheel}
          defaultValue={dayOf(value || defaultDate)}
          minDate={dayOf(minDate || FIRST_DAY)}
          maxDate={dayOf(maxDate || lastDay())}
          onChange={(date) => onChange?.(date ? dayjs(date).format(dateFormat) : null)}
        />
      )}
    </WheelRow>
  );
}
