import { lazy, Suspense, useState } from 'react';
import type { FormRowProps } from './FormRow';
import { PickerSelectRow } from './PickerSelectRow';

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
export function TimeSelectRow({ value, onChange, ...row }: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <PickerSelectRow {...row} value={value} onPress={() => setOpen(true)} />
      {isOpen && (
        <Suspense>
          <Picker
            visible
            onVisibleChange={setOpen}
            title={row.title}
            data={HOURS_AND_MINUTES}
            cascade={false}
            defaultValue={(value ?? '09:00').split(':')}
            onChange={(time) => onChange(time.join(':'))}
          />
        </Suspense>
      )}
    </>
  );
}
