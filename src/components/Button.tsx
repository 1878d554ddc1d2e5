import { ActivityIndicator, Pressable, StyleSheet, type ViewStyle } from 'react-native';
import { AppText } from './AppText';
import { color, radius, rowHeight, space, type } from './theme';

interface Props {
  title: string;
  onPress(): void;
  kind?: 'primary' | 'plain' | 'danger';
  disabled?: boolean;
  busy?: boolean;
  style?: ViewStyle;
}

/** The wide button at the end of a form. */
export function Button({ title, onPress, kind = 'primary', disabled = false, busy = false, style }: Props) {
  const isInert = disabled || busy;
  const ink = kind === 'primary' ? color.surface : kind === 'danger' ? color.red : color.blue;
  return (
    <Pressable
      accessibilityRole="button"
      disabled={isInert}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        kind === 'primary' && styles.primary,
        pressed && styles.pressed,
        isInert && styles.inert,
        style,
      ]}
    >
      {busy ? (
        <ActivityIndicator color={ink} />
      ) : (
        <AppText style={[styles.title, { color: ink }]}>{title}</AppText>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: rowHeight,
    paddingHorizontal: space(4),
    borderRadius: radius,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.surface,
  },
  primary: { backgroundColor: color.blue },
  pressed: { opacity: 0.75 },
  inert: { opacity: 0.4 },
  title: { fontSize: type.body + 1, fontWeight: '600' },
});
