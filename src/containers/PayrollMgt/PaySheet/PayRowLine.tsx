import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { letterScale } from '../../../components/letterScale';
import { SwipeRow } from '../../../components/list/SwipeRow';
import { color, space, type } from '../../../components/theme';
import { yuan } from '../../../helpers/money';
import type { ShownRow } from './payRows';

/** Three lines in the size of letters that the person has set. */
export const LINE_HEIGHT = 80 * letterScale;

interface Props {
  row: ShownRow;
  onPress(row: ShownRow): void;
  /** Missing while nobody can be removed. */
  onRemove?(row: ShownRow): void;
}

const Amount = ({ title, value }: { title: string; value?: number }) => (
  <AppText numberOfLines={1} style={styles.amount}>
    {title}：<AppText style={styles.number}>{yuan(value, 'grouped')}</AppText>
  </AppText>
);

/** What one employee is paid. Thousands may scroll past, so a line is drawn again only when it changes. */
export const PayRowLine = memo(({ row, onPress, onRemove }: Props) => {
  const line = (
    <Pressable accessibilityRole="button" onPress={() => onPress(row)} style={styles.line}>
      <View style={styles.words}>
        <AppText style={styles.label}>{row.pno}</AppText>
        <AppText numberOfLines={1} style={styles.name}>
          {row.name}
        </AppText>
        <AppText numberOfLines={1} style={styles.org}>
          {row.orgName}
        </AppText>
      </View>
      <View style={styles.words}>
        <Amount title="应发" value={row.grossEarn} />
        <Amount title="实发" value={row.netPay} />
      </View>
      {row.payAmountDone ? (
        <View style={styles.words}>
          <Amount title="已发" value={row.payAmountDone} />
        </View>
      ) : null}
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
  words: { flexDirection: 'row', alignItems: 'baseline', gap: space(2) },
  label: { fontSize: type.small, color: color.label },
  name: { flexShrink: 0, maxWidth: '50%' },
  org: { flex: 1, fontSize: type.small, color: color.label },
  amount: { flex: 1, fontSize: type.small, color: color.label },
  number: { fontSize: type.small, color: color.text, fontVariant: ['tabular-nums'] },
});
