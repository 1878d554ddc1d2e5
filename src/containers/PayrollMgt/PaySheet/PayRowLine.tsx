import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { SwipeRow } from '../../../components/list/SwipeRow';
import { color, space } from '../../../components/theme';
import { getMoney } from '../../../helpers/money';
import type { ShownRow } from './payRows';

export const LINE_HEIGHT = 72;

interface Props {
  row: ShownRow;
  onPress(row: ShownRow): void;
  /** Missing while nobody can be removed. */
  onRemove?(row: ShownRow): void;
}

const money = (amount?: number) => `￥${getMoney(amount, true)}`;

/** What one employee is paid. Thousands may scroll past, so a line is drawn again only when it changes. */
export const PayRowLine = memo(({ row, onPress, onRemove }: Props) => {
  const line = (
    <Pressable accessibilityRole="button" onPress={() => onPress(row)} style={styles.line}>
      <View style={styles.words}>
        <AppText style={styles.pno}>{row.pno}</AppText>
        <AppText style={styles.name}>{row.name}</AppText>
        <AppText numberOfLines={1} style={styles.org}>
          {row.orgName}
        </AppText>
      </View>
      <View style={styles.words}>
        <AppText style={styles.amount}>应发：{money(row.grossEarn)}</AppText>
        <AppText style={styles.amount}>实发：{money(row.netPay)}</AppText>
        {Boolean(row.payAmountDone) && (
          <AppText style={styles.amount}>已发：{money(row.payAmountDone)}</AppText>
        )}
      </View>
    </Pressable>
  );
  if (!onRemove) return line;
  return <SwipeRow actions={[{ text: '删除', isDanger: true, does: () => onRemove(row) }]}>{line}</SwipeRow>;
});

const styles = StyleSheet.create({
  line: {
    height: LINE_HEIGHT,
    justifyContent: 'center',
    gap: space(1),
    paddingHorizontal: space(4),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
    backgroundColor: color.surface,
  },
  words: { flexDirection: 'row', gap: space(3) },
  pno: { width: 72, color: color.label },
  name: { width: 72 },
  org: { flex: 1, color: color.label },
  amount: { fontVariant: ['tabular-nums'] },
});
