import type { ComponentProps } from 'react';
import { wholeNumberIn } from './numbers';
import { TextInputRow } from './TextInputRow';

interface Props extends Omit<ComponentProps<typeof TextInputRow>, 'onChange' | 'textInputKeyboardType'> {
  min?: number;
  max?: number;
  /** Receives a number, or what is none yet. */
  onChange?(value: string | number | null): void;
}

/** A number without a fraction. */
export const WholeNumberRow = ({ onChange, ...props }: Props) => (
  <TextInputRow
    {...props}
    textInputKeyboardType="number-pad"
    onChange={(text) => onChange?.(wholeNumberIn(text))}
  />
);
