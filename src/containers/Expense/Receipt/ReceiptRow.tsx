import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { IconCheckboxSelected, IconCheckboxUnselected } from '../../../components/icons';
import { color, lineHeightOf, space, touch, type } from '../../../components/theme';
import { yuan } from '../../../helpers/money';
import { expenseTypeIcon } from '../../../shared/expenseTypeIcons';
import { dayOf, type OwnReceipt, receiptTitle } from './ownReceipts';

interface Props {
  receipt: OwnReceipt;
  title?: string;
  /** Stands after the day. */
  summary?: string;
  /** For a row that is a box to tick. */
  isChosen?: boolean;
  onPress(): void;
  onLongPress?(): void;
  /** Takes the place of the amount. */
  children?: ReactNode;
}

/** One receipt in a list. */
export function ReceiptRow({
  receipt,
  title = receiptTitle(receipt),
  summary,
  isChosen,
  onPress,
  onLongPress,
  children,
}: Props) {
  const { head, isReported } = receipt;
  const TypeIcon = expenseTypeIcon(head?.expTypeId);
  const Box = isChosen ? IconCheckboxSelected : IconCheckboxUnselected;
  const ink = isReported && { color: color.label };
  return (
    <Pressable
      accessibilityRole={isChosen === undefined ? 'button' : 'checkbox'}
      aria-checked={isChosen}
      onPress={onPress}
      onLongPress={onLongPress}
      style={({ pressed }) => [styles.row, (isReported || pressed) && { backgroundColor: color.ground }]}
    >
      {isChosen !== undefined && <Box />}
      {head && <TypeIcon width={26} fill={isReported ? color.placeholder : undefined} />}
      <View style={styles.words}>
        <View style={styles.line}>
          <AppText numberOfLines={1} style={[styles.title, ink]}>
            {title}
          </AppText>
          {children ? (
            <View style={styles.control}>{children}</View>
          ) : (
            <AppText style={[styles.amount, ink]}>{yuan(head?.amount)}</AppText>
          )}
        </View>
        <View style={styles.line}>
          <AppText numberOfLines={1} style={[styles.title, styles.small]}>
            {[dayOf(receipt), summary].filter(Boolean).join('  ')}
          </AppText>
          {isReported && <AppText style={styles.small}>已用</AppText>}
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space(3),
    minHeight: 68,
    paddingHorizontal: space(4),
    paddingVertical: space(2),
    backgroundColor: color.surface,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.line,
  },
  words: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: space(3) },
  title: { flex: 1 },
  amount: { fontVariant: ['tabular-nums'] },
  /** As high as a line of words, though more can be pressed. */
  control: { marginVertical: (lineHeightOf(type.body) - touch) / 2 },
  small: { fontSize: type.small, color: color.label },
});
