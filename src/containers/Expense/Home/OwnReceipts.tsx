import { useState } from 'react';
import { offer } from '../../../components/ask';
import { Loaded } from '../../../components/list/Loaded';
import { OpensForms } from '../../../components/list/OpensForms';
import { SwipeRow } from '../../../components/list/SwipeRow';
import { navigation } from '../../../navigation/navigation';
import { type OwnReceipt, readOwnReceipts } from '../Receipt/ownReceipts';
import { putIntoDraft } from '../Receipt/putIntoDraft';
import { ReceiptDays } from '../Receipt/ReceiptDays';
import { ReceiptRow } from '../Receipt/ReceiptRow';
import { ManyReceipts } from './ManyReceipts';
import { askToRemove, showReceipt } from './receiptActions';

interface Props {
  switchToDraftList?: boolean;
  photograph(): void;
  /** Receipts have come into a report. */
  onDraft(): void;
}

/** All receipts of the employee, and what can be done with those that wait for a report. */
export function OwnReceipts({ switchToDraftList, photograph, onDraft }: Props) {
  const [choosesMany, setChoosesMany] = useState(false);
  const ways = { switchToDraftList, onDone: onDraft };

  async function load() {
    const receipts = await readOwnReceipts();
    if (receipts?.every(({ isReported }) => isReported)) setChoosesMany(false);
    return receipts;
  }

  function row(receipt: OwnReceipt) {
    const { id, abstractDatabase } = receipt.head ?? {};
    const shown = { receipt, summary: abstractDatabase };
    if (receipt.isReported || id === undefined)
      return <ReceiptRow {...shown} onPress={() => void showReceipt(id)} />;
    const actions = [
      { text: '放进报销单', does: () => void putIntoDraft([id], ways) },
      { text: '删除', does: () => askToRemove([id]), isDanger: true },
    ];
    return (
      // It would come into a report as it was before its correction.
      <OpensForms>
        <SwipeRow actions={actions}>
          <ReceiptRow
            {...shown}
            onPress={() => navigation.navigate('SelfReceiptModify', { receiptId: id })}
            onLongPress={() => offer({ text: '多选', does: () => setChoosesMany(true) }, ...actions)}
          />
        </SwipeRow>
      </OpensForms>
    );
  }

  return (
    <Loaded load={load} onAdd={photograph}>
      {(receipts, again) =>
        choosesMany ? (
          <ManyReceipts
            receipts={receipts.filter(({ isReported }) => !isReported)}
            putIntoDraft={(ids) => putIntoDraft(ids, ways)}
            onClose={() => setChoosesMany(false)}
          />
        ) : (
          <ReceiptDays receipts={receipts} again={again} renderReceipt={row} />
        )
      }
    </Loaded>
  );
}
