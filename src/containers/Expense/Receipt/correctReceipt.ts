import type { Receipt } from '@vorund/korvo-exp-model/lib/records/receipt';
import { navigation } from '../../../navigation/navigation';

/** Opens a receipt that is being chosen for a report: it can be corrected there, and not deleted. */
export function correctReceipt({ head }: Receipt) {
  if (head?.id !== undefined)
    navigation.navigate('SelfReceiptModify', { context: 'draft', receiptId: head.id });
}
