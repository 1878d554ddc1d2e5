import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../AppText';
import { IconRight } from '../icons';
import { color, rowHeight, space, type } from '../theme';
import { PressableRow } from './PressableRow';

interface Props {
  icon?: ReactElement;
  title?: string;
  /** Says below the title what there is. */
  note?: string;
  onPress?(): void;
}

/** Leads to another screen. */
export const MenuRow = ({ icon, title, note, onPress }: Props) => (
  <PressableRow onPress={onPress} style={styles.row}>
    {icon && <View style={styles.icon}>{icon}</View>}
    <View style={styles.words}>
      <AppText numberOfLines={2} style={note ? styles.noted : undefined}>
        {title}
      </AppText>
      {note && <AppText style={styles.note}>{note}</AppText>}
    </View>
    <IconRight />
  </PressableRow>
);

const styles = StyleSheet.create({
  row: { minHeight: rowHeight + space(2) },
  icon: { width: 32, alignItems: 'center' },
  words: { flex: 1, paddingVertical: space(2) },
  noted: { fontWeight: '600' },
  note: { fontSize: type.small, color: color.label },
});
