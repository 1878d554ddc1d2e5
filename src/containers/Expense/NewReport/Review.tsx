import type { Receipt } from '@vorund/korvo-exp-model/lib/records/receipt';
import { View } from 'react-native';
import { offer } from '../../../components/ask';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import { Caption } from '../../../components/list/Caption';
import { LongList } from '../../../components/list/LongList';
import { SwipeRow } from '../../../components/list/SwipeRow';
import { correctReceipt } from '../Receipt/correctReceipt';
import { ReceiptRow } from '../Receipt/ReceiptRow';

interface Props {
  receipts: Receipt[];
  total: string;
  onRemove(receipt: Receipt): void;
}

/** The receipts of a new report, and what they come to. */
export const Review = ({ receipts, total, onRemove }: Props) => (
  <LongList
    data={receipts}
    keyExtractor={({ head }) => String(head?.id)}
    ListHeaderComponent={
      <View>
        <Caption text="新报销单中的发票" />
        <FormFieldRow title="金额合计" align="right" value={total} />
      </View>
    }
    renderItem={({ item }) => {
      const drop = { text: '删除', isDanger: true, does: () => onRemove(item) };
      return (
        <SwipeRow actions={[drop]}>
          <ReceiptRow
            receipt={item}
            summary={item.head?.abstractDatabase}
            onPress={() => correctReceipt(item)}
            onLongPress={() => offer(drop)}
          />
        </SwipeRow>
      );
    }}
  />
);
