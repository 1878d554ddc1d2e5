import { IconCheck, IconCheckboxSelected, IconCheckboxUnselected } from '../icons';
import { FormRow, type FormRowProps } from './FormRow';
import { type Flag, isOn } from './flags';

interface Props extends Omit<FormRowProps, 'required'> {
  value?: Flag;
  /** Draws a mark in place of the box. */
  readonly?: boolean;
  disabled?: boolean;
  /** Receives the opposite, of the same kind. */
  onChange?(value: Flag): void;
}

function opposite(value: Flag): Flag {
  if (typeof value === 'boolean') return !value;
  if (typeof value === 'string') return isOn(value) ? '0' : '1';
  if (typeof value === 'number') return isOn(value) ? 0 : 1;
}

/** Yes or no. */
export function BoolItem({ value, readonly = false, disabled = false, onChange, ...props }: Props) {
  const checked = isOn(value);
  return (
    <FormRow {...props} checked={checked} onPress={disabled ? undefined : () => onChange?.(opposite(value))}>
      {readonly ? checked && <IconCheck /> : checked ? <IconCheckboxSelected /> : <IconCheckboxUnselected />}
    </FormRow>
  );
}
