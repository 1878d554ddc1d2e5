import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { color, type } from '../theme';
import { ClearableInput } from './ClearableInput';

/** An input that a page is about. What stands inside comes at its right end. */
export const LargeInput = ({ children, ...input }: ComponentProps<typeof ClearableInput>) => (
  <View style={styles.field}>
    <ClearableInput {...input} style={styles.input} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    borderBottomWidth: 1,
    borderColor: color.line,
  },
  input: { fontSize: type.title },
});
