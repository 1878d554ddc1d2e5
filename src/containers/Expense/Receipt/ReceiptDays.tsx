import { type ReactElement, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { AppText } from '../../../components/AppText';
import { LongList } from '../../../components/list/LongList';
import { ListFooter } from '../../../components/Spacers';
import { color, space, type } from '../../../components/theme';
import { type OwnReceipt, withDays } from './ownReceipts';

interface Props {
  /** The newest first. */
  receipts: OwnReceipt[];
  again?(): Promise<unknown>;
  renderReceipt(receipt: OwnReceipt): ReactElement;
}

/** Receipts by the days of their coming. The newest is at the bottom, by the thumb. */
export function ReceiptDays({ receipts, again, renderReceipt }: Props) {
  const rows = useMemo(() => withDays(receipts), [receipts]);
  return (
    <LongList
      inverted
      data={rows}
      again={again}
      keyExtractor={(item) => (typeof item === 'string' ? item : String(item.head?.id))}
      renderItem={({ item }) =>
        typeof item === 'string' ? <AppText style={styles.day}>{item}</AppText> : renderReceipt(item)
      }
      ListHeaderComponent={
        <>
          <AppText style={styles.day}>没有更多发票了</AppText>
          <ListFooter />
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  day: {
    alignSelf: 'center',
    paddingTop: space(4),
    paddingBottom: space(2),
    fontSize: type.small,
    color: color.label,
  },
});
