import type { Receipt } from '@vorund/korvo-exp-model/lib/records/receipt';
import { isOn } from '../../../components/form/flags';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { ReceiptPhoto } from './ReceiptPhoto';
import { openedReceipt } from './receiptEdits';
import { type ReceiptFields, type ReceiptOptions, receiptRows } from './receiptRows';

/** The photo that the service keeps among a receipt's files. */
function keptPhoto({ attaches }: Receipt) {
  const photo = attaches?.find(({ isReceiptImg }) => isOn(isReceiptImg));
  return attaches ? <ReceiptPhoto path={photo?.filePath} fileName={photo?.fileName} /> : undefined;
}

/** The form over a receipt, whoever holds it. A new one brings its `photo` along. */
export const useReceiptForm = (receipt: Receipt, options: ReceiptOptions) =>
  useRecordForm<ReceiptFields>(
    { receipt: openedReceipt(receipt) },
    (fields) => receiptRows(fields.receipt, { photo: keptPhoto(receipt), ...options }),
    { isQuiet: true },
  );
