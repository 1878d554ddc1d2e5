import type { FormRowProps } from './FormRow';
import { PickerSelectRow } from './PickerSelectRow';
import { dayText } from './period';
import { chooseDate } from './wheels';

interface Props extends Omit<FormRowProps, 'icon' | 'borderBottomEnable'> {
  /** A date in any form that dayjs reads. */
  value?: string | null;
  /** How the date is shown and reported. */
  dateFormat?: string;
  /** Where the wheel starts while there is no value; today when absent. */
  defaultDate?: string;
  minDate?: string;
  maxDate?: string;
  placeholder?: string;
  disabled?: boolean;
  disabledText?: string;
  hiddenBorderBottom?: boolean;
  /** Takes the date back, where the row may be empty. */
  onClear?(): void;
  onChange?(date: string): void;
}

/** For a row with somebody's day of birth, which may lie before the first day that other rows offer. */
export const DAY_OF_BIRTH = { defaultDate: '1990-01-01', minDate: '1900-01-01' };

/** A day. */
export function DateSelectRow({ dateFormat, hiddenBorderBottom = false, ...props }: Props) {
  const { value, defaultDate: start, minDate: min = '1970-01-01', maxDate: max, ...rest } = props;
  const { onChange, onClear, ...row } = rest;

  async function choose() {
    const canClear = Boolean(onClear && value);
    const date = await chooseDate({ title: row.title, value, start, min, max, canClear });
    if (date) onChange?.(dayText(date, dateFormat));
    else onClear?.();
  }

  return (
    <PickerSelectRow
      {...row}
      value={value ? dayText(value, dateFormat) : undefined}
      borderBottomEnable={!hiddenBorderBottom}
      onPress={choose}
    />
  );
}
