import type { ReactElement } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '../AppText';
import { IconRight } from '../icons';
import { color, rowHeight, space } from '../theme';

interface Props {
  icon?: ReactElement;
  title?: string;
  onPress(): void;
}

/** Leads to another screen. */
export const MenuRow = ({ icon, title, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    {icon && <View style={styles.icon}>{icon}</View>}
    <AppText numberOfLines={2} style={styles.title}>
      {title}
    </AppText>
    <IconRight />
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: rowHeight + space(2),
    paddingHorizontal: space(4),
    gap: space(3),
    backgroundColor: color.surface,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  pressed: { backgroundColor: color.ground },
  icon: { width: 32, alignItems: 'center' },
  title: { flex: 1 },
});
