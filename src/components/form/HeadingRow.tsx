import type { ReactNode } from 'react';
import { color } from '../theme';
import { FormRow } from './FormRow';

interface Props {
  title: string;
  /** Stands at the far end. */
  children?: ReactNode;
}

/** Names the rows below it. */
export const HeadingRow = ({ title, children }: Props) => (
  <FormRow
    title={title}
    titleWidth="auto"
    titleStyle={{ flexShrink: 1, fontWeight: '600', color: color.text }}
    align="right"
  >
    {children}
  </FormRow>
);
