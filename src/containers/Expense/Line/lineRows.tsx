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
import { type AttributionFields, attributionRows } from '../Attribution/attributionRows';
import type { Attribution } from '../Attribution/useAttribution';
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

interface Shown {
  line: ExpenseLine;
  types: ExpenseType[];
  attribution: Attribution;
  /** The types to choose from; missing where only what the line belongs to may be changed. */
  offered?: Id[];
  amountTitle: string;
  hasEntries: boolean;
  hasSources: boolean;
}

/** One expense of a report, as far as whoever looks at it may change it. */
export function lineRows(detail: ExpenseLineDetail, shown: Shown): FormTable<LineFields> {
  const { line, types, attribution, offered, amountTitle, hasEntries, hasSources } = shown;
  const columns = hasEntries ? columnsOf(types, detail.expTypeId) : [];
  const receipts = listOf(line.receiptLines).flatMap(({ receipt }) => receipt ?? []);
  const filled = withDefaults(detail, columns, 'line');

  return [
    ...(offered
      ? detailRows(
          detail,
          [
            typeRow(detail, { includeIds: offered }),
            amountRow('grossAmount', amountTitle, detail.grossAmount),
            ...entryRows({ columns, owner: 'line', values: filled, entered: detail }),
          ],
          filled,
        )
      : [
          <ExpenseTypeRow key="type" {...detail} />,
          <ReadRows
            key="entries"
            rows={[
              ['费用金额', yuan(detail.grossAmount)],
              ...readEntries({ columns, owner: 'line', values: detail }),
            ]}
          />,
        ]),
    <Divider key="above attribution" />,
    ...attributionRows(attribution),
    hasSources && <Divider key="above sources" />,
    hasSources && (
      <FormFieldRow
        key="sources"
        title="来源发票"
        value={receipts.length ? `${receipts.length} 张` : ''}
        onPress={receipts.length ? () => navigation.navigate('ReceiptBrowse', { receipts }) : undefined}
      />
    ),
    ...(hasSources
      ? listOf(line.attaches).map((file, place) => <AttachmentList key={file.fileId ?? place} file={file} />)
      : []),
  ];
}
