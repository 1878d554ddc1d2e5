import type { ExpenseType } from '@vorund/korvo-exp-model/lib/records/expenseType';
import type { ExpenseLine, ExpenseLineDetail } from '@vorund/korvo-exp-model/lib/records/report';
import type { Id } from '@vorund/korvo-util';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import type { FormTable } from '../../../components/form/formTable';
import { partRows } from '../../../components/form/partRows';
import { ReadRows } from '../../../components/form/ReadRows';
import { Divider } from '../../../components/Spacers';
import { yuan } from '../../../helpers/money';
import { listOf } from '../../../helpers/records';
import { navigation } from '../../../navigation/navigation';
import { AttachmentList } from '../../../shared/files/AttachmentList';
import type { AttributionFields } from '../Attribution/attributionRows';
import { amountRow } from '../Entries/amountRow';
import { columnsOf, type Entries, withDefaults } from '../Entries/entries';
import { entryRows, readEntries } from '../Entries/entryRows';
import { typeRow } from '../Entries/typeRow';
import { ExpenseTypeRow } from './ExpenseTypeRow';
import { updateDetail } from './lineEdits';

export interface LineFields extends AttributionFields {
  detail: ExpenseLineDetail;
}

/** What a form shows of the line's detail. */
export const detailRows = (
  detail: ExpenseLineDetail,
  rows: FormTable<ExpenseLineDetail & Entries>,
  values = detail,
): FormTable<LineFields> =>
  partRows({ field: 'detail', values, rows, put: (patch) => updateDetail(detail, patch) });

interface Entered {
  types: ExpenseType[];
  /** The types to choose from. */
  offered: Id[];
  amountTitle: string;
}

/** What somebody enters of an expense: its type, its amount, and what the type asks for. */
export function enteredRows(detail: ExpenseLineDetail, { types, offered, amountTitle }: Entered) {
  const columns = columnsOf(types, detail.expTypeId);
  const values = withDefaults(detail, columns, 'line');
  return detailRows(
    detail,
    [
      typeRow(detail, { includeIds: offered }),
      amountRow('grossAmount', amountTitle, detail.grossAmount),
      ...entryRows({ columns, owner: 'line', values, entered: detail }),
    ],
    values,
  );
}

/** The same to read. */
export const readRows = (detail: ExpenseLineDetail, types: ExpenseType[]) => [
  <ExpenseTypeRow key="type" {...detail} />,
  <ReadRows
    key="entries"
    rows={[
      ['费用金额', yuan(detail.grossAmount)],
      ...readEntries({ columns: columnsOf(types, detail.expTypeId), owner: 'line', values: detail }),
    ]}
  />,
];

/** The receipts and files behind an expense. */
export function sourceRows({ receiptLines, attaches }: ExpenseLine) {
  const receipts = listOf(receiptLines).flatMap(({ receipt }) => receipt ?? []);
  return [
    <Divider key="above sources" />,
    <FormFieldRow
      key="sources"
      title="来源发票"
      value={receipts.length ? `${receipts.length} 张` : ''}
      onPress={receipts.length ? () => navigation.navigate('ReceiptBrowse', { receipts }) : undefined}
    />,
    ...listOf(attaches).map((file, place) => <AttachmentList key={file.fileId ?? place} file={file} />),
  ];
}
