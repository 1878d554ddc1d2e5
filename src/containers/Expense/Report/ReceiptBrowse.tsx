import { LongList } from '../../../components/list/LongList';
import { Divider, ListFooter } from '../../../components/Spacers';
import type { ScreenProps } from '../../../navigation/routes';
import { receiptTitle } from '../Receipt/ownReceipts';
import { ReceiptRow } from '../Receipt/ReceiptRow';

/** The receipts of a report, or of one line of it. */
export default function ReceiptBrowse({ navigation, route }: ScreenProps<'ReceiptBrowse'>) {
  return (
    <LongList
      data={route.params.receipts.filter((receipt) => receipt !== undefined)}
      keyExtractor={(_, place) => String(place)}
      renderItem={({ item: receipt }) => (
        <ReceiptRow
          receipt={receipt}
          title={receiptTitle({ lines: receipt.lines })}
          onPress={() => navigation.navigate('ReceiptDetail', { receipt })}
        />
      )}
      ListHeaderComponent={Divider}
      ListFooterComponent={ListFooter}
    />
  );
}
