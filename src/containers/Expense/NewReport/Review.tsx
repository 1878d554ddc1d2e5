import type { Receipt } from '@vorund/korvo-exp-model/lib/records/receipt';
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../../components/AppText';
import { offer } from '../../../components/ask';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import { LongList } from '../../../components/list/LongList';
import { SwipeRow } from '../../../components/list/SwipeRow';
import { color, space, type } from '../../../components/theme';
import { navigation } from '../../../navigation/navigation';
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
        <AppText style={styles.hint}>新报销单中的发票</AppText>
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
            onPress={() => {
              const receiptId = item.head?.id;
              if (receiptId !== undefined)
                navigation.navigate('SelfReceiptModify', { context: 'draft', receiptId });
            }}
            onLongPress={() => offer(drop)}
          />
        </SwipeRow>
      );
    }}
  />
);

const styles = StyleSheet.create({
  hint: { padding: space(4), paddingBottom: space(2), fontSize: type.small, color: color.label },
});
