import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { color, touch } from '../theme';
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
    // A long title leaves room for what stands beside it.
    titleStyle={[styles.title, children ? styles.besideContent : undefined]}
    align="right"
  >
    {children}
  </FormRow>
);

const styles = StyleSheet.create({
  title: { flexShrink: 1, fontWeight: '600', color: color.text },
  besideContent: { paddingRight: touch },
});
