import { Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { color, radius, space } from '../theme';

interface Props extends PressableProps {
  style?: StyleProp<ViewStyle>;
}

/** The frame of what stands on the ground by itself and can be pressed. */
export const PressableCard = ({ style, ...props }: Props) => (
  <Pressable
    accessibilityRole="button"
    {...props}
    style={({ pressed }) => [styles.card, style, pressed && styles.pressed]}
  />
);

const styles = StyleSheet.create({
  card: { paddingHorizontal: space(4), borderRadius: radius, backgroundColor: color.surface },
  pressed: { opacity: 0.75 },
});
