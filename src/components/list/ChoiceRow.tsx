import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../AppText';
import { IconCheck } from '../icons';
import { letterScale } from '../letterScale';
import { rowHeight } from '../theme';
import { PressableRow } from './PressableRow';

/** Every row is as high as two lines need in the size of letters that the person has set. */
export const CHOICE_ROW_HEIGHT = rowHeight * letterScale;

interface Props {
  label?: string;
  /** Undefined on a row that opens others in place of being chosen. */
  isChosen?: boolean;
  /** Before the label. */
  icon?: ReactNode;
  /** After it; a check mark on the chosen row when absent. Null leaves its place to the label. */
  mark?: ReactNode;
  onPress(): void;
}

/** A row of a picker's list. */
export function ChoiceRow({ label, isChosen, icon, mark, onPress }: Props) {
  const role = isChosen === undefined ? 'button' : mark === undefined ? 'radio' : 'checkbox';
  return (
    <PressableRow accessibilityRole={role} aria-checked={isChosen} onPress={onPress} style={styles.row}>
      {icon}
      <AppText numberOfLines={2} style={styles.label}>
        {label}
      </AppText>
      {mark !== null && (
        <View style={styles.mark}>{role === 'radio' ? isChosen && <IconCheck /> : mark}</View>
      )}
    </PressableRow>
  );
}

const styles = StyleSheet.create({
  row: { height: CHOICE_ROW_HEIGHT },
  label: { flex: 1 },
  mark: { width: 24, alignItems: 'center' },
});
