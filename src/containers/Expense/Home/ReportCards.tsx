import type { ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import { type ReactElement, useEffect, useMemo, useRef } from 'react';
import { type FlatList, StyleSheet } from 'react-native';
import { Loaded } from '../../../components/list/Loaded';
import { LongList } from '../../../components/list/LongList';
import { ListFooter } from '../../../components/Spacers';

interface Drawing {
  renderReport(report: ExpenseReport): ReactElement;
}

interface Props extends Drawing {
  load(): Promise<ExpenseReport[] | undefined>;
}

/** Reports, of which the last are looked for most: the list shows its end. */
export const ReportCards = ({ load, renderReport }: Props) => (
  <Loaded load={load}>{(reports) => <Cards reports={reports} renderReport={renderReport} />}</Loaded>
);

interface CardsProps extends Drawing {
  reports: ExpenseReport[];
}

/** Drawn from the end on, so that nobody waits for those above. */
function Cards({ reports, renderReport }: CardsProps) {
  const list = useRef<FlatList<ExpenseReport>>(null);
  const lastFirst = useMemo(() => [...reports].reverse(), [reports]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever there are more or fewer
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [reports.length]);
  return (
    <LongList
      ref={list}
      inverted
      data={lastFirst}
      keyExtractor={({ head }) => String(head?.id)}
      renderItem={({ item }) => renderReport(item)}
      ListHeaderComponent={ListFooter}
      contentContainerStyle={styles.list}
    />
  );
}

/** A few stand at the top all the same. */
const styles = StyleSheet.create({ list: { flexGrow: 1, justifyContent: 'flex-end' } });
