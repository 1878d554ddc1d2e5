import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { IconRight } from '../../../components/icons';
import { color, rowHeight, space, type } from '../../../components/theme';

interface Props {
  title: string;
  detail: string;
  onPress?(): void;
}

/** One of several deductions of a kind. */
export const DeductionRow = ({ title, detail, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && { backgroundColor: color.ground }]}
  >
    <View style={styles.texts}>
      <AppText>{title}</AppText>
      <AppText style={styles.detail}>{detail}</AppText>
    </View>
    <IconRight />
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space(3),
    minHeight: rowHeight + space(4),
    paddingHorizontal: space(4),
    paddingVertical: space(3),
    marginTop: space(3),
    backgroundColor: color.surface,
  },
  texts: { flex: 1, gap: space(1) },
  detail: { fontSize: type.small, color: color.label },
});
