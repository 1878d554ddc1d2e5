import type { ExpenseType } from '@vorund/korvo-exp-model/lib/records/expenseType';
import type { ExpenseLine, ExpenseLineDetail } from '@vorund/korvo-exp-model/lib/records/report';
import type { Id } from '@vorund/korvo-util';
import { choiceOf, membersOf } from '../../../components/form/choices';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import type { FormTable } from '../../../components/form/formTable';
import { Divider } from '../../../components/Spacers';
import { navigation } from '../../../navigation/navigation';
import { expenseTypeIcon } from '../../../shared/expenseTypeIcons';
import { AttachmentList } from '../../../shared/files/AttachmentList';
import { type AttributionFields, attributionRows } from '../Attribution/attributionRows';
import type { Attribution } from '../Attribution/useAttribution';
import { amountRow, amountText } from '../Entries/amountRow';
import { withDefaults } from '../Entries/entries';
import { type EntryFields, entryRows } from '../Entries/entryRows';
import { typeRow } from '../Entries/typeRow';
import { columnsOf } from '../Receipt/receiptEdits';
import { yuan } from '../rows';

/** The form holds the expense, and has rows for what stands in it. */
export interface LineFields extends EntryFields, AttributionFields {
  detail: ExpenseLineDetail;
}

interface Shown {
  line: ExpenseLine;
  types: ExpenseType[];
  offeredTypes: Id[];
  attribution: Attribution;
}

type Table = FormTable<LineFields>;

/** What one claims is what one has spent, until one says otherwise. */
function spend(detail: ExpenseLineDetail, grossAmount: string): ExpenseLineDetail {
  const claimed = detail.reimbursementClaimed ?? detail.grossAmount;
  const isSame = amountText(claimed) === amountText(detail.grossAmount);
  return { ...detail, grossAmount, reimbursementClaimed: isSame ? grossAmount : claimed };
}

/** One expense as its reporter edits it. */
export function draftLineRows(detail: ExpenseLineDetail, { line, types, offeredTypes, attribution }: Shown) {
  const columns = columnsOf(types, detail.expTypeId);
  const patch = (values: ExpenseLineDetail) => ({ detail: { ...detail, ...values } });
  const receipts = (line.receiptLines ?? []).map(({ receipt }) => receipt);

  const table: Table = [
    typeRow<LineFields>({
      value: choiceOf(detail, 'expType'),
      offered: { includeIds: offeredTypes },
      change: (type) => patch(membersOf('expType', type)),
    }),
    amountRow<LineFields>({
      name: 'grossAmount',
      title: '费用金额',
      amount: detail.grossAmount,
      change: (amount) => ({ detail: spend(detail, amount) }),
    }),
    ...entryRows<LineFields>(
      { columns, owner: 'line', values: withDefaults(detail, columns, 'line') },
      patch,
    ),
    ...(attributionRows(attribution) as Table),
    <Divider key="above receipts" />,
    line.detail && (
      <FormFieldRow
        key="receipts"
        title="来源发票"
        align="right"
        value={receipts.length > 0 ? `${receipts.length} 张` : ''}
        onPress={receipts.length > 0 ? () => navigation.navigate('ReceiptBrowse', { receipts }) : undefined}
      />
    ),
    ...(line.attaches ?? []).map((file) => <AttachmentList key={`file ${file.fileId}`} file={file} />),
    amountRow<LineFields>({
      name: 'reimbursementClaimed',
      title: '申请报销额',
      amount: detail.reimbursementClaimed ?? detail.grossAmount,
      mayBeZero: true,
      change: (amount) => patch({ reimbursementClaimed: amount }),
    }),
  ];
  return table;
}

/** An allowance by the day, of which only the attribution can be changed. */
export function allowanceRows({ detail = {} }: ExpenseLine, attribution: Attribution): Table {
  const TypeIcon = expenseTypeIcon(detail.expTypeId);
  return [
    <FormFieldRow
      key="type"
      title="费用类型"
      value={detail.expTypeName}
      contentIcon={detail.expTypeId ? <TypeIcon width={20} /> : undefined}
    />,
    <FormFieldRow key="amount" title="费用金额" value={yuan(detail.grossAmount)} />,
    ...(attributionRows(attribution) as Table),
    <FormFieldRow
      key="claimed"
      title="申请报销额"
      value={yuan(detail.reimbursementClaimed ?? detail.grossAmount)}
    />,
  ];
}
