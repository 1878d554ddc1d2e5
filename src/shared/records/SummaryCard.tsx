import { StyleSheet, View } from 'react-native';
import { AppText } from '../../components/AppText';
import { IconPrimary, IconRight } from '../../components/icons';
import { letterScale } from '../../components/letterScale';
import { PressableCard } from '../../components/list/PressableCard';
import { color, space } from '../../components/theme';
import { type Field, shownOf } from './FieldRows';
import { useIsOwn } from './useIsOwn';

interface Props<R> {
  title: string;
  record: R;
  /** Those of a list may have the mark of the first among several. */
  fields: (Field<R> & { isPrimary?: boolean })[];
  onPress(): void;
}

/** The gist of some records, and the way to them. */
export function SummaryCard<R extends object>({ title, record, fields, onPress }: Props<R>) {
  const isOwn = useIsOwn();
  return (
    <PressableCard onPress={onPress} style={styles.card}>
      <View style={styles.line}>
        <AppText style={styles.heading}>{title}</AppText>
        <IconRight />
      </View>
      {fields.map((field, place) => {
        const value = shownOf(record, field, isOwn);
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: two contacts may have the same name, and rows never move
          <View key={place} style={styles.line}>
            {'isPrimary' in field && <View style={styles.mark}>{field.isPrimary && <IconPrimary />}</View>}
            <AppText style={[styles.title, 'isPrimary' in field && styles.name]}>{field.title}</AppText>
            {typeof value === 'object' ? value : <AppText style={styles.value}>{value}</AppText>}
          </View>
        );
      })}
    </PressableCard>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space(3), marginTop: space(3), paddingVertical: space(3), gap: space(1) },
  line: { flexDirection: 'row', alignItems: 'center', gap: space(2) },
  heading: { flex: 1, fontWeight: '600' },
  mark: { width: 15 },
  // Beside it the number of an identity card has room on a small phone.
  title: { width: 80 * letterScale, color: color.label },
  name: { width: 96 * letterScale },
  value: { flex: 1 },
});
