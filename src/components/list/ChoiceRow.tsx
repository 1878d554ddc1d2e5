import type { ReactNode } from 'react';
import { PixelRatio, Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '../AppText';
import { IconCheck } from '../icons';
import { color, rowHeight, space } from '../theme';

/** Every row is as high as two lines need in the size of letters that the person has set. */
export const CHOICE_ROW_HEIGHT = rowHeight * Math.max(1, PixelRatio.getFontScale());

interface Props {
  label?: string;
  /** Undefined on a row that opens others in place of being chosen. */
  isChosen?: boolean;
  /** Before the label. */
  icon?: ReactNode;
  /** After it; a check mark on the chosen row when absent. */
  mark?: ReactNode;
  onPress(): void;
}

/** A row of a picker's list. */
export function ChoiceRow({ label, isChosen, icon, mark, onPress }: Props) {
  const role = isChosen === undefined ? 'button' : mark === undefined ? 'radio' : 'checkbox';
  return (
    <Pressable
      accessibilityRole={role}
      aria-checked={isChosen}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {icon}
      <AppText numberOfLines={2} style={styles.label}>
        {label}
      </AppText>
      <View style={styles.mark}>{role === 'radio' ? isChosen && <IconCheck /> : mark}</View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: CHOICE_ROW_HEIGHT,
    paddingHorizontal: space(4),
    gap: space(3),
    backgroundColor: color.surface,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  pressed: { backgroundColor: color.ground },
  label: { flex: 1 },
  mark: { width: 24, alignItems: 'center' },
});
