import { ActivityIndicator, Pressable, StyleSheet } from 'react-native';
import { AppText } from '../../components/AppText';
import { color, space, touch, type } from '../../components/theme';

interface Props {
  isBusy: boolean;
  seconds: number;
  onPress(): void;
}

/** Asks for a code, and counts down until the next may be asked for. */
export function CodeButton({ isBusy, seconds, onPress }: Props) {
  const isWaiting = seconds > 0;
  return (
    <Pressable
      accessibilityRole="button"
      disabled={isBusy || isWaiting}
      onPress={onPress}
      style={styles.button}
    >
      {isBusy ? (
        <ActivityIndicator size="small" color={color.label} />
      ) : (
        <AppText style={[styles.title, isWaiting && styles.waiting]}>
          {isWaiting ? `${seconds}s` : '获取'}
        </AppText>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    minWidth: 64,
    minHeight: touch,
    alignItems: 'center',
    justifyContent: 'center',
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
    paddingLeft: space(3),
  },
  title: { fontSize: type.body, color: color.blue },
  waiting: { color: color.label, fontVariant: ['tabular-nums'] },
});
