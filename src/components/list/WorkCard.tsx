import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../AppText';
import { TextButton } from '../TextButton';
import { color, space, touch, type } from '../theme';
import { PressableCard } from './PressableCard';

interface Props {
  title?: string;
  time: string;
  summary?: string;
  onPress?(): void;
  /** What can be done with it right here, in a word of two characters. */
  act?: false | { title: string; does(): void };
  /** Stands at the right of the summary. */
  children?: ReactNode;
}

/** One piece of work in a list. */
export const WorkCard = ({ title, time, summary, onPress, act, children }: Props) => (
  <View style={styles.card}>
    <PressableCard onPress={onPress} disabled={!onPress} style={styles.body}>
      <View style={styles.line}>
        {/* Two lines, as the end of it says what the work is. */}
        <AppText numberOfLines={2} style={styles.title}>
          {title}
        </AppText>
        <AppText style={styles.small}>{time}</AppText>
      </View>
      <View style={[styles.line, styles.second]}>
        <AppText numberOfLines={2} style={[styles.small, styles.summary]}>
          {summary}
        </AppText>
        {children}
        {act && <View style={styles.place} />}
      </View>
    </PressableCard>
    {/* Beside the card and not in it: a screen reader finds no button inside another. */}
    {act && (
      <View style={styles.act}>
        <TextButton title={act.title} onPress={act.does} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: { marginHorizontal: space(3), marginTop: space(3) },
  body: { paddingTop: space(3), paddingBottom: space(1) },
  line: { flexDirection: 'row', alignItems: 'center', gap: space(3) },
  second: { minHeight: touch },
  title: { flex: 1, fontWeight: '600' },
  small: { fontSize: type.small, color: color.label },
  summary: { flex: 1 },
  place: { width: touch },
  act: { position: 'absolute', right: space(2.5), bottom: space(1), minWidth: touch },
});
