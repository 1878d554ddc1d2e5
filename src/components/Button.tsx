import { ActivityIndicator, Pressable, StyleSheet, type ViewStyle } from 'react-native';
import { AppText } from './AppText';
import { color, radius, rowHeight, space } from './theme';

interface Props {
  title: string;
  onPress(): void;
  kind?: 'primary' | 'plain' | 'danger';
  disabled?: boolean;
  busy?: boolean;
  style?: ViewStyle;
}

const INKS = { primary: color.surface, plain: color.blue, danger: color.red };

/** A screen has one that is filled: the next thing to do. */
export function Button({ title, onPress, kind = 'primary', disabled = false, busy = false, style }: Props) {
  const isInert = disabled || busy;
  const ink = disabled ? color.label : INKS[kind];
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      aria-busy={busy}
      disabled={isInert}
      onPress={onPress}
      style={({ pressed }) => [
        styles.button,
        kind === 'primary' && styles.primary,
        disabled && styles.disabled,
        pressed && styles.pressed,
        style,
      ]}
    >
      {busy ? (
        <ActivityIndicator color={ink} />
      ) : (
        <AppText numberOfLines={1} style={[styles.title, { color: ink }]}>
          {title}
        </AppText>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: rowHeight,
    paddingHorizontal: space(2),
    borderWidth: 1,
    borderColor: color.line,
    borderRadius: radius,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.surface,
  },
  primary: { borderColor: color.blue, backgroundColor: color.blue },
  disabled: { borderColor: color.line, backgroundColor: color.line },
  pressed: { opacity: 0.75 },
  title: { fontWeight: '600' },
});
