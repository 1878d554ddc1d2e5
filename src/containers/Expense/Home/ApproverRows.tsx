import type { ExpenseReport } from '@vorund/korvo-exp-model/lib/records/report';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { IconCheckFill, IconCloseFill, IconRadioUnselected } from '../../../components/icons';
import { color, space, type } from '../../../components/theme';
import { prettyTimestamp } from '../../../helpers/prettyTime';
import { listOf } from '../../../helpers/records';

const DECISIONS: Record<number, { text: string; Icon: typeof IconCheckFill; ink?: string }> = {
  1: { text: '批准', Icon: IconCheckFill },
  0: { text: '驳回', Icon: IconCloseFill, ink: color.red },
};
const OPEN = { text: '待审批', Icon: IconRadioUnselected, ink: color.placeholder };

/** Who decides on a report, and what they said. */
export function ApproverRows(report: Pick<ExpenseReport, 'approvers'>) {
  const approvers = listOf(report.approvers);
  if (approvers.length === 0) return <AppText style={[styles.small, styles.unknown]}>审批人：未知</AppText>;
  return approvers.map(({ approverName, approved, processTime }, place) => {
    const { text, Icon, ink } = DECISIONS[approved ?? -1] ?? OPEN;
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: one person may decide twice, and rows never move
      <View key={place} style={styles.row}>
        <Icon width={16} fill={ink} />
        <AppText numberOfLines={1} style={styles.name}>
          {approverName}
        </AppText>
        <AppText style={styles.small}>{text}</AppText>
        <AppText style={[styles.small, styles.time]}>{prettyTimestamp(processTime)}</AppText>
      </View>
    );
  });
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space(2), paddingTop: space(1) },
  name: { flexShrink: 1, fontSize: type.small },
  small: { fontSize: type.small, color: color.label },
  unknown: { textAlign: 'center' },
  time: { flex: 1, textAlign: 'right' },
});
