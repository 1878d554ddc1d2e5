import type { ExpenseType } from '@vorund/korvo-exp-model/lib/records/expenseType';
import type { ExpenseLine, ExpenseLineDetail } from '@vorund/korvo-exp-model/lib/records/report';
import type { Id } from '@vorund/korvo-util';
import { type ChosenRow, choiceOf, membersOf } from '../../../components/form/choices';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import type { FieldRow, FormTable } from '../../../components/form/formTable';
import { ReadRows } from '../../../components/form/ReadRows';
import { Divider } from '../../../components/Spacers';
import { showHint } from '../../../components/toast';
import { listOf } from '../../../helpers/read';
import { navigation } from '../../../navigation/navigation';
import { pick } from '../../../navigation/pick';
import { expenseTypeIcon } from '../../../shared/expenseTypeIcons';
import { AttachmentList } from '../../../shared/files/AttachmentList';
import { type AttributionFields, attributionRows } from '../Attribution/attributionRows';
import type { Attribution } from '../Attribution/useAttribution';
import { AMOUNT_MISSING, amountText } from '../Entries/amountRow';
import { type EntryFields, entryRows, readEntries } from '../Entries/entryRows';
import { columnsOf } from '../Receipt/receiptEdits';
import { yuan } from '../rows';
import { ExpenseTypeRow } from './ExpenseTypeRow';
import { completeDetail } from './lineEdits';

/** The form holds the line's detail, and has rows for what stands in it. */
export interface LineFields extends EntryFields, AttributionFields {
  detail: ExpenseLineDetail;
}

type Amount = 'grossAmount' | 'reimbursementClaimed' | 'reimbursementApproved';

/** An amount of the line that can be changed. */
export const amountRow = (
  detail: ExpenseLineDetail,
  member: Amount,
  title: string,
  isPositive = false,
): FieldRow<LineFields> => ({
  row: 'amount',
  field: `typed:${member}`,
  title,
  isPositive,
  min: 0,
  required: AMOUNT_MISSING,
  value: amountText(detail[member]),
  changes: (amount) => ({ detail: { ...detail, [member]: amount ?? '' } }),
});

const typeRow = (detail: ExpenseLineDetail, offered: Id[]): FieldRow<LineFields> => {
  const TypeIcon = expenseTypeIcon(detail.expTypeId);
  const value = choiceOf(detail, 'expType');
  return {
    row: 'choice',
    field: 'choice:expType',
    title: '费用类型',
    required: '请选择费用类型',
    value,
    contentIcon: value ? <TypeIcon width={20} /> : undefined,
    async pick(value: ChosenRow | null) {
      // An empty list would limit nothing.
      if (offered.length) {
        return pick('ExpenseTypeSelectModal', { title: '选择费用类型', value, includeIds: offered });
      }
      showHint('没有其他可选的费用类型');
      return value;
    },
    changes: (type: ChosenRow | null) => ({ detail: { ...detail, ...membersOf('expType', type) } }),
  };
};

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
  const change = (entries: ExpenseLineDetail) => ({ detail: { ...detail, ...entries } });

  return [
    ...(offered
      ? [
          typeRow(detail, offered),
          amountRow(detail, 'grossAmount', amountTitle, true),
          ...(entryRows<LineFields>(
            { columns, owner: 'line', values: completeDetail(detail, types) },
            change,
          ) as FormTable<LineFields>),
        ]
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
    ...(attributionRows(attribution) as FormTable<LineFields>),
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
