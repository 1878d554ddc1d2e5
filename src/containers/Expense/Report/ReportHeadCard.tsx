import type { ReportHead } from '@vorund/korvo-exp-model/lib/records/report';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { color, space, type } from '../../../components/theme';
import { yuan } from '../../../helpers/money';
import { prettyTimestamp } from '../../../helpers/prettyTime';

/** Who has spent how much, and what for. */
export const ReportHeadCard = ({ head }: { head?: ReportHead | null }) => (
  <View style={styles.card}>
    <View style={styles.line}>
      <AppText numberOfLines={1} style={styles.name}>
        {head?.enoName}
      </AppText>
      <AppText style={styles.small}>{prettyTimestamp(head?.submitTime)}</AppText>
    </View>
    <AppText style={styles.amount}>{yuan(head?.grossAmount)}</AppText>
    {Boolean(head?.purpose) && <AppText>{head?.purpose}</AppText>}
    {Boolean(head?.description) && <AppText style={styles.small}>{head?.description}</AppText>}
  </View>
);

const styles = StyleSheet.create({
  card: { padding: space(4), gap: space(1), backgroundColor: color.surface },
  line: { flexDirection: 'row', alignItems: 'center', gap: space(3) },
  name: { flex: 1, fontWeight: '600' },
  amount: { fontSize: type.large, fontWeight: '600', fontVariant: ['tabular-nums'] },
  small: { fontSize: type.small, color: color.label },
});
