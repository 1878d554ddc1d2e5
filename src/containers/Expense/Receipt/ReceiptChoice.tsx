import type { Receipt } from '@vorund/korvo-exp-model/lib/records/receipt';
import { View } from 'react-native';
import { BoolItem } from '../../../components/form/BoolItem';
import { Caption } from '../../../components/list/Caption';
import { LongList } from '../../../components/list/LongList';
import { TextButton } from '../../../components/TextButton';
import { yuan } from '../../../helpers/money';
import { correctReceipt } from './correctReceipt';
import { ReceiptRow } from './ReceiptRow';
import type { useReceiptChoice } from './useReceiptChoice';

interface Props {
  receipts: Receipt[];
  choice: ReturnType<typeof useReceiptChoice>;
}

/** Chooses receipts for a report. The amount leads to the receipt itself. */
export const ReceiptChoice = ({ receipts, choice }: Props) => (
  <LongList
    data={receipts}
    keyExtractor={({ head }) => String(head?.id)}
    ListHeaderComponent={
      <View>
        <Caption text="选择发票加入报销单" />
        <BoolItem title="全选" align="right" value={choice.hasAll} onChange={choice.toggleAll} />
      </View>
    }
    renderItem={({ item }) => (
      <ReceiptRow
        receipt={item}
        summary={item.head?.regionName}
        isChosen={choice.has(item)}
        onPress={() => choice.toggle(item)}
      >
        <TextButton title={yuan(item.head?.amount)} onPress={() => correctReceipt(item)} />
      </ReceiptRow>
    )}
  />
);
