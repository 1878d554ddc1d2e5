import type { Receipt } from '@vorund/korvo-exp-model/lib/records/receipt';
import type { Id } from '@vorund/korvo-util';
import { useState } from 'react';
import { idString, isSameId } from '../../../helpers/idString';

const idOf = ({ head }: Receipt) => head?.id;

/** Which receipts of a list are chosen. What the list no longer has is chosen no more. */
export function useReceiptChoice(receipts: Receipt[], initial: Id[] = []) {
  const [ids, setIds] = useState(initial);
  const known = new Set<Id | undefined>(ids.map(idString));
  const has = (receipt: Receipt) => known.has(idString(idOf(receipt)));
  const chosen = receipts.filter(has);
  const hasAll = receipts.length > 0 && chosen.length === receipts.length;
  return {
    chosen,
    chosenIds: chosen.flatMap((receipt) => idOf(receipt) ?? []),
    hasAll,
    has,
    add: (more: Id[]) => setIds((now) => [...now, ...more]),
    toggle(receipt: Receipt) {
      const id = idOf(receipt);
      if (id === undefined) return;
      setIds((now) => {
        const others = now.filter((one) => !isSameId(one, id));
        return others.length < now.length ? others : [...now, id];
      });
    },
    toggleAll: () => setIds(hasAll ? [] : receipts.flatMap((receipt) => idOf(receipt) ?? [])),
  };
}
