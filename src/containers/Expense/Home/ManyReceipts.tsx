import type { Id } from '@vorund/korvo-util';
import { BottomBar } from '../../../components/BottomBar';
import { Button } from '../../../components/Button';
import { OpensForms } from '../../../components/list/OpensForms';
import { useLeave } from '../../../navigation/useLeave';
import type { OwnReceipt } from '../Receipt/ownReceipts';
import { ReceiptDays } from '../Receipt/ReceiptDays';
import { ReceiptRow } from '../Receipt/ReceiptRow';
import { useReceiptChoice } from '../Receipt/useReceiptChoice';
import { askToRemove } from './receiptActions';

interface Props {
  receipts: OwnReceipt[];
  putIntoDraft(ids: Id[]): void;
  onClose(): void;
}

/** As wide as its words, and a share of what is left. */
const share = { flexGrow: 1 };

/** Does one thing with several receipts. */
export function ManyReceipts({ receipts, putIntoDraft, onClose }: Props) {
  const { chosenIds, has, toggle } = useReceiptChoice(receipts);
  const count = chosenIds.length > 0 ? ` (${chosenIds.length})` : '';
  useLeave({
    async close() {
      onClose();
      return false;
    },
  });
  const button = { disabled: chosenIds.length === 0 };
  return (
    <>
      <ReceiptDays
        receipts={receipts}
        renderReceipt={(receipt) => (
          <ReceiptRow
            receipt={receipt}
            summary={receipt.head?.regionName}
            isChosen={has(receipt)}
            onPress={() => toggle(receipt)}
          />
        )}
      />
      <BottomBar>
        <OpensForms style={share}>
          <Button {...button} title={`删除${count}`} kind="danger" onPress={() => askToRemove(chosenIds)} />
        </OpensForms>
        <OpensForms style={share}>
          <Button {...button} title={`放入报销单${count}`} onPress={() => putIntoDraft(chosenIds)} />
        </OpensForms>
        <Button title="取消" kind="plain" style={share} onPress={onClose} />
      </BottomBar>
    </>
  );
}
