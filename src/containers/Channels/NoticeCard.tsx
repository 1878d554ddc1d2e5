import { StyleSheet, View } from 'react-native';
import { AppText } from '../../components/AppText';
import { type Icon, IconArrowRightMb } from '../../components/icons';
import { PressableCard } from '../../components/list/PressableCard';
import { color, space, type } from '../../components/theme';

export interface Notice {
  label: string;
  /** What is still to do about it, or that it is done. */
  state?: string;
  /** Something waits for the person. */
  isOpen?: boolean;
  detail?: string;
  onPress?(): void;
}

interface Props extends Notice {
  Icon: Icon;
  subject?: string;
}

export function NoticeCard({ Icon, subject, label, state, isOpen, detail, onPress }: Props) {
  const ink = isOpen ? color.blue : color.label;
  return (
    <PressableCard
      accessibilityRole={onPress && 'button'}
      disabled={!onPress}
      onPress={onPress}
      style={styles.card}
    >
      <View style={styles.header}>
        <Icon width={20} />
        <AppText style={styles.label}>{label}</AppText>
        <AppText style={{ color: ink }}>{state}</AppText>
        <IconArrowRightMb fill={ink} />
      </View>
      <View style={styles.texts}>
        <AppText style={styles.subject}>{subject}</AppText>
        {detail && <AppText style={styles.detail}>{detail}</AppText>}
      </View>
    </PressableCard>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space(3), marginTop: space(3) },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    gap: space(2),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  label: { flex: 1, color: color.label },
  texts: { paddingVertical: space(4), gap: space(1) },
  subject: { fontSize: type.title, fontWeight: '500' },
  detail: { fontSize: type.small, color: color.label },
});
