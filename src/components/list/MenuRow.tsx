import type { ReactElement } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '../AppText';
import { IconRight } from '../icons';
import { color, rowHeight, space, type } from '../theme';

interface Props {
  icon?: ReactElement;
  title?: string;
  /** Says below the title what there is. */
  note?: string;
  onPress(): void;
}

/** Leads to another screen. */
export const MenuRow = ({ icon, title, note, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    {icon && <View style={styles.icon}>{icon}</View>}
    <View style={styles.words}>
      <AppText numberOfLines={2} style={note ? styles.noted : undefined}>
        {title}
      </AppText>
      {note && <AppText style={styles.note}>{note}</AppText>}
    </View>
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
  words: { flex: 1, paddingVertical: space(2) },
  noted: { fontWeight: '600' },
  note: { fontSize: type.small, color: color.label },
});
