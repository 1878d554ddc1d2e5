import type { FormRowProps } from './FormRow';
import { PickerSelectRow } from './PickerSelectRow';
import { chooseTime } from './wheels';

interface Props extends FormRowProps {
  /** "08:30" */
  value?: string | null;
  onChange(time: string): void;
}

/** A time of day. */
export const TimeSelectRow = ({ value, onChange, ...row }: Props) => (
  <PickerSelectRow
    {...row}
    value={value}
    onPress={async () => onChange(await chooseTime({ title: row.title, value }))}
  />
);
