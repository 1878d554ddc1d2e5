import type { ComponentProps } from 'react';
import type { AmountLimits } from './numbers';
import { TextInputRow } from './TextInputRow';

type Props = Omit<ComponentProps<typeof TextInputRow>, 'sign' | 'textInputKeyboardType'> & AmountLimits;

/** Money, kept as the text that was typed. A unit takes the place of the sign. */
export const AmountRow = (props: Props) => (
  <TextInputRow {...props} sign={props.unit ? undefined : '￥'} textInputKeyboardType="decimal-pad" />
);
