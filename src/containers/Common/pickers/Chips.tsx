import type { DicRow } from '@vorund/korvo-basic-model/lib/records/dictionary';
import type { Id } from '@vorund/korvo-util';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { color, radius, rowHeight, space, type } from '../../../components/theme';
import { isSameId } from '../../../helpers/idString';

interface Props<Row> {
  rows: Row[];
  chosenId?: Id | null;
  onPress(row: Row): void;
}

/** Names to press, three in a row. */
export function Chips<Row extends Pick<DicRow, 'id' | 'name'>>({ rows, chosenId, onPress }: Props<Row>) {
  const isChosen = ({ id }: Row) => chosenId != null && isSameId(id, chosenId);
  return (
    <View style={styles.box}>
      {rows.map((row) => (
        <View key={row.id} style={styles.cell}>
          <Pressable
            accessibilityRole="button"
            aria-selected={isChosen(row)}
            onPress={() => onPress(row)}
            style={({ pressed }) => [styles.chip, (pressed || isChosen(row)) && styles.chosen]}
          >
            <AppText numberOfLines={2} style={[styles.name, row.name?.length === 7 && styles.seven]}>
              {row.name}
            </AppText>
          </Pressable>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: space(3) },
  cell: { width: `${100 / 3}%`, padding: space(1) },
  chip: {
    minHeight: rowHeight,
    justifyContent: 'center',
    paddingHorizontal: space(1),
    borderRadius: radius,
    backgroundColor: color.surface,
  },
  chosen: { backgroundColor: color.blueFaint },
  name: { textAlign: 'center' },
  // The last of them would stand alone in a second line.
  seven: { fontSize: type.small },
});
