import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { IconArrowDown, IconArrowUp } from '../../../components/icons';
import { color, space, type } from '../../../components/theme';

const SIZE = 168;

interface Props {
  title: string;
  /** Punches in, and not out. */
  isIn: boolean;
  isEnabled: boolean;
  /** Why it is not enabled. */
  abnormalReason?: string;
  onPress(): void;
}

export const PunchButton = ({ title, isIn, isEnabled, abnormalReason, onPress }: Props) => (
  <View style={styles.box}>
    <AppText role="alert" style={styles.reason}>
      {!isEnabled && abnormalReason}
    </AppText>
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      disabled={!isEnabled}
      onPress={onPress}
      style={({ pressed }) => [styles.button, isEnabled && styles.enabled, pressed && styles.pressed]}
    >
      {isEnabled && isIn && <IconArrowUp width={28} />}
      <AppText style={styles.title}>{title}</AppText>
      {isEnabled && !isIn && <IconArrowDown width={28} />}
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: space(4) },
  reason: { minHeight: space(5), textAlign: 'center', color: color.red },
  button: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space(1),
    backgroundColor: color.placeholder,
  },
  enabled: { backgroundColor: color.green },
  pressed: { opacity: 0.8 },
  title: { fontSize: type.large, fontWeight: '600', color: color.surface },
});
