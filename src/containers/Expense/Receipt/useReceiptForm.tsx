import { expModelActions as exp } from '@vorund/korvo-exp-model/lib/actions';
import type { ExpenseType } from '@vorund/korvo-exp-model/lib/records/expenseType';
import type { Receipt } from '@vorund/korvo-exp-model/lib/records/receipt';
import { useRecordForm } from '../../../components/form/useRecordForm';
import { readList } from '../../../helpers/read';
import { audit, READ } from '../audit';
import { openedReceipt } from './receiptEdits';
import { type ReceiptFields, type ReceiptOptions, receiptRows } from './receiptRows';

export const readExpenseTypes = (asked?: { date: null }) =>
  readList<ExpenseType>({
    action: exp.expenseSetupExpTypeListGet(asked),
    audit: audit(READ, '获取费用类型列表'),
  });

/** The form over a receipt, whoever holds it. */
export const useReceiptForm = (receipt: Receipt, options: ReceiptOptions) =>
  useRecordForm<ReceiptFields>(
    { receipt: openedReceipt(receipt) },
    ({ receipt }) => receiptRows(receipt, options),
    { isQuiet: true },
  );
