import type { ComponentProps } from 'react';
import { FormFieldRow } from './FormFieldRow';

type Props = Pick<
  ComponentProps<typeof FormFieldRow>,
  'icon' | 'title' | 'value' | 'onPress' | 'besideArrows'
>;

/** A title as wide as it needs, and its value at the far end. */
export const ReadonlyFieldRow = (props: Props) => (
  <FormFieldRow {...props} titleWidth="auto" titleStyle={{ maxWidth: '60%' }} align="right" />
);
