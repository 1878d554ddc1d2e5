import { StyleSheet, View } from 'react-native';
import { AppText } from '../../components/AppText';
import { IconRight } from '../../components/icons';
import { PressableCard } from '../../components/list/PressableCard';
import { color, space } from '../../components/theme';

interface Props {
  title: string;
  rows: [label: string, value?: string | null][];
  onPress?(): void;
}

/** One part of a person's data, in short. */
export const EntryCard = ({ title, rows, onPress }: Props) => (
  <PressableCard onPress={onPress} disabled={!onPress} style={styles.card}>
    <View style={styles.line}>
      <AppText style={styles.title}>{title}</AppText>
      {onPress && <IconRight />}
    </View>
    {rows.map(([label, value]) => (
      <View key={label} style={styles.line}>
        <AppText style={styles.label}>{label}</AppText>
        <AppText style={styles.value}>{value}</AppText>
      </View>
    ))}
  </PressableCard>
);

const styles = StyleSheet.create({
  card: { marginHorizontal: space(3), marginBottom: space(3), paddingVertical: space(3), gap: space(2) },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  title: { color: color.blue },
  label: { width: 100 },
  value: { flex: 1, color: color.label },
});
