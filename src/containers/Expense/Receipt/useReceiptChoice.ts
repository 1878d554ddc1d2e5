import type { Receipt } from '@vorund/korvo-exp-model/lib/records/receipt';
import type { Id } from '@vorund/korvo-util';
import { useState } from 'react';
import { isSameId } from '../../../helpers/idString';

const idOf = ({ head }: Receipt) => head?.id;

/** Which receipts of a list are chosen. What the list no longer has is chosen no more. */
export function useReceiptChoice(receipts: Receipt[], initial: Id[] = []) {
  const [ids, setIds] = useState(initial);
  const isIn = (list: Id[], id?: Id) => list.some((one) => isSameId(one, id));
  const chosen = receipts.filter((receipt) => isIn(ids, idOf(receipt)));
  const hasAll = receipts.length > 0 && chosen.length === receipts.length;
  return {
    chosen,
    chosenIds: chosen.flatMap((receipt) => idOf(receipt) ?? []),
    hasAll,
    has: (receipt: Receipt) => isIn(ids, idOf(receipt)),
    set: setIds,
    toggle(receipt: Receipt) {
      const id = idOf(receipt);
      if (id === undefined) return;
      setIds((now) => (isIn(now, id) ? now.filter((one) => !isSameId(one, id)) : [...now, id]));
    },
    toggleAll: () => setIds(hasAll ? [] : receipts.flatMap((receipt) => idOf(receipt) ?? [])),
  };
}
