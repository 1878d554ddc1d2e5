import type { AttendanceRecord } from '@vorund/korvo-time-model/lib/records/punch';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { Button } from '../../../components/Button';
import { RingChart } from '../../../components/charts/RingChart';
import { IconTimePunch } from '../../../components/icons';
import { LongList } from '../../../components/list/LongList';
import { ListFooter } from '../../../components/Spacers';
import { color, space, type } from '../../../components/theme';
import { type Attendance, sharesOf } from './attendance';

interface Props {
  /** Of the period. */
  title: string;
  attendance: Attendance;
  again(): Promise<void>;
}

/** Stands out in the chart. */
const LEAVES = 2;

/** The shares of a period as a chart, and below it those who were not there as usual. */
export function AttendanceShares({ title, attendance, again }: Props) {
  const { shares, isComplete, normal } = sharesOf(attendance);
  const [, ...unusual] = shares;
  const rows = unusual.flatMap(({ label, records }) =>
    records?.length ? [`${label} (${records.length})`, ...records] : [],
  );
  return (
    <LongList
      data={rows}
      again={again}
      keyExtractor={(_, place) => String(place)}
      renderItem={({ item }) =>
        typeof item === 'string' ? <Heading title={item} /> : <PersonRow record={item} />
      }
      ListHeaderComponent={
        <View style={styles.chart}>
          <RingChart figures={shares} highlighted={LEAVES} title={`${title} ${normal}`} />
          {!isComplete && <Button title="重试" kind="plain" onPress={again} style={styles.retry} />}
        </View>
      }
      ListFooterComponent={ListFooter}
    />
  );
}

const Heading = ({ title }: { title: string }) => (
  <View style={styles.heading}>
    <IconTimePunch width={16} fill={color.label} />
    <AppText accessibilityRole="header" style={styles.small}>
      {title}
    </AppText>
  </View>
);

const PersonRow = ({ record: { name, orgName, abnormalTypeName } }: { record: AttendanceRecord }) => (
  <View style={styles.row}>
    <View style={styles.line}>
      <AppText numberOfLines={1} style={styles.name}>
        {name}
      </AppText>
      <AppText numberOfLines={1} style={[styles.small, styles.org]}>
        {orgName}
      </AppText>
    </View>
    {abnormalTypeName && <AppText style={styles.small}>{abnormalTypeName}</AppText>}
  </View>
);

const styles = StyleSheet.create({
  chart: { backgroundColor: color.surface },
  retry: { marginHorizontal: space(4), marginBottom: space(4) },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space(2),
    paddingHorizontal: space(4),
    paddingTop: space(4),
    paddingBottom: space(2),
  },
  row: {
    paddingHorizontal: space(4),
    paddingVertical: space(2),
    backgroundColor: color.surface,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: space(3) },
  name: { flexShrink: 0, maxWidth: '60%' },
  org: { flex: 1, textAlign: 'right' },
  small: { fontSize: type.small, color: color.label },
});
