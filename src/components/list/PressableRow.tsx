import { Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { color, space } from '../theme';

interface Props extends PressableProps {
  style?: StyleProp<ViewStyle>;
}

/** The frame of what stands in a list, one right below the other, and can be pressed. */
export const PressableRow = ({ style, ...props }: Props) => (
  <Pressable
    accessibilityRole="button"
    {...props}
    style={({ pressed }) => [styles.row, style, pressed && styles.pressed]}
  />
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: space(4),
    gap: space(3),
    backgroundColor: color.surface,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  pressed: { backgroundColor: color.ground },
});
