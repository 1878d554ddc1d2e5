import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import type { Icon } from '../../../components/icons';
import { color, radius, rowHeight, space } from '../../../components/theme';

interface Step {
  title: string;
  Mark: Icon;
  /** Missing while there is no way. */
  onPress?(): void;
}

/** Two ways to go on from what is shown. */
export const StepBar = ({ steps: [left, right] }: { steps: [Step, Step] }) => (
  <View style={styles.bar}>
    <Half {...left} />
    <View style={styles.line} />
    <Half {...right} />
  </View>
);

const Half = ({ title, Mark, onPress }: Step) => (
  <Pressable
    accessibilityRole="button"
    disabled={!onPress}
    onPress={onPress}
    style={({ pressed }) => [styles.half, pressed && { opacity: 0.6 }]}
  >
    <Mark width={18} fill={onPress ? color.text : color.faint} />
    <AppText style={{ color: onPress ? color.text : color.placeholder }}>{title}</AppText>
  </Pressable>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    marginHorizontal: space(3),
    marginTop: space(3),
    borderRadius: radius,
    backgroundColor: color.surface,
  },
  half: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space(2),
    minHeight: rowHeight,
  },
  line: { width: StyleSheet.hairlineWidth, marginVertical: space(3), backgroundColor: color.line },
});
