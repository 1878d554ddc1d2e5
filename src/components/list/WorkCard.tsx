import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../AppText';
import { color, space, touch, type } from '../theme';
import { PressableCard } from './PressableCard';

interface Props {
  title?: string;
  time: string;
  summary?: string;
  onPress?(): void;
  /** Stands at the right of the summary. */
  children?: ReactNode;
}

/** One piece of work in a list. */
export const WorkCard = ({ title, time, summary, onPress, children }: Props) => (
  <PressableCard onPress={onPress} disabled={!onPress} style={styles.card}>
    <View style={styles.line}>
      <AppText numberOfLines={1} style={styles.title}>
        {title}
      </AppText>
      <AppText style={styles.small}>{time}</AppText>
    </View>
    <View style={[styles.line, styles.second]}>
      <AppText numberOfLines={2} style={[styles.small, styles.summary]}>
        {summary}
      </AppText>
      {children}
    </View>
  </PressableCard>
);

const styles = StyleSheet.create({
  card: {
    marginHorizontal: space(3),
    marginTop: space(3),
    paddingTop: space(3),
    paddingBottom: space(1),
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: space(3) },
  second: { minHeight: touch },
  title: { flex: 1, fontWeight: '600' },
  small: { fontSize: type.small, color: color.label },
  summary: { flex: 1 },
});
