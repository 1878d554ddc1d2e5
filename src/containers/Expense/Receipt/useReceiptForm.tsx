import type { Receipt } from '@vorund/korvo-exp-model/lib/records/receipt';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { openedReceipt } from './receiptEdits';
import { type ReceiptFields, type ReceiptOptions, receiptRows } from './receiptRows';

/** The form over a receipt, whoever holds it. */
export const useReceiptForm = (receipt: Receipt, options: ReceiptOptions) =>
  useRecordForm<ReceiptFields>(
    { receipt: openedReceipt(receipt) },
    ({ receipt }) => receiptRows(receipt, options),
    { isQuiet: true },
  );
