import { lazy } from 'react';
import type { FormRowProps } from './FormRow';
import { WheelRow } from './WheelRow';

const Picker = lazy(async () => ({ default: (await import('./wheels')).Picker }));

interface Props extends FormRowProps {
  /** "08:30" */
  value?: string | null;
  onChange(time: string): void;
}

const upTo = (count: number) =>
  Array.from({ length: count }, (_, place) => String(place).padStart(2, '0')).map((text) => ({
    label: text,
    value: text,
  }));

const HOURS_AND_MINUTES = [upTo(24), upTo(60)];

/** A time of day. */
export const TimeSelectRow = ({ value, onChange, ...row }: Props) => (
  <WheelRow {...row} value={value}>
    {(wheel) => (
      <Picker
        {...wheel}
        data={HOURS_AND_MINUTES}
        cascade={false}
        defaultValue={(value ?? '09:00').split(':')}
        onChange={(time) => onChange(time.join(':'))}
      />
    )}
  </WheelRow>
);
