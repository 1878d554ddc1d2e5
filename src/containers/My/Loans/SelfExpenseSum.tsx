import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { TotalsCell } from '@vorund/korvo-exp-model/lib/records/report';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { Loaded } from '../../../components/list/Loaded';
import { Divider, ListFooter } from '../../../components/Spacers';
import { color, rowHeight, space } from '../../../components/theme';
import { readRecordSoFar } from '../../../helpers/read';
import { totalsTable } from './totalsTable';

/** What a person's expenses come to. */
export default function SelfExpenseSum() {
  async function load() {
    const totals = await readRecordSoFar({
      action: exp.myExpReportSumGet(),
      audit: { methodName: '报销汇总', content: '手机端：报销汇总' },
    });
    if (!totals) return;
    const { head, body } = totalsTable(totals);
    return head.length + body.length ? [head, ...body] : [];
  }

  return (
    <Loaded load={load}>
      {([head, ...body]) => (
        <ScrollView>
          <Divider />
          <Row cells={head.map((cell) => ({ ...cell, textAlign: 'center' }))} isHead />
          {body.map((cells, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the rows have nothing else, and never move
            <Row key={place} cells={cells} />
          ))}
          <ListFooter />
        </ScrollView>
      )}
    </Loaded>
  );
}

const Row = ({ cells, isHead }: { cells: TotalsCell[]; isHead?: boolean }) => (
  <View style={[styles.row, isHead && styles.head]}>
    {cells.map(({ name, textAlign }, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the columns have nothing else, and never move
      <AppText key={place} style={[styles.cell, { textAlign }, isHead && styles.heading]}>
        {name}
      </AppText>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: rowHeight,
    paddingHorizontal: space(2),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
    backgroundColor: color.surface,
  },
  head: { backgroundColor: color.blueFaint },
  cell: { flex: 1, paddingHorizontal: space(2), paddingVertical: space(2), fontVariant: ['tabular-nums'] },
  heading: { fontWeight: '600' },
});
