import { StyleSheet, View } from 'react-native';
import { AppText } from '../AppText';
import { Later, later } from '../Later';
import { color, space, type } from '../theme';
import type { Figure } from './figure';

const ring = later(async () => ({ default: (await import('../drawings')).Ring }));

interface Props {
  /** Each has its colour. */
  figures: Figure[];
  /** The place of the share that stands out. */
  highlighted?: number;
  /** Stands in the middle. */
  title: string;
}

/** The shares of a whole as a ring, with what each stands for beside it. */
export const RingChart = ({ figures, highlighted, title }: Props) => (
  <View style={styles.chart}>
    <View style={styles.ring}>
      <Later piece={ring} props={{ figures, highlighted, title }} />
    </View>
    <View style={styles.legend}>
      {figures.map(({ label, text, color: ink }) => (
        <View key={label} style={styles.entry}>
          <View style={[styles.mark, { backgroundColor: ink }]} />
          <AppText style={styles.label}>{label}</AppText>
          <AppText style={styles.text}>{text}</AppText>
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  chart: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space(4),
    padding: space(4),
    backgroundColor: color.surface,
  },
  ring: { flex: 1, maxWidth: 240, aspectRatio: 1 },
  legend: { flexShrink: 1, gap: space(2) },
  entry: { flexDirection: 'row', alignItems: 'center', gap: space(2) },
  mark: { width: space(3), height: space(3), borderRadius: space(3) },
  label: { flexGrow: 1, fontSize: type.small, color: color.label },
  text: { fontSize: type.small, fontVariant: ['tabular-nums'] },
});
