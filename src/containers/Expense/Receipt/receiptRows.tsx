import type { ExpenseType } from '@vorund/korvo-exp-model/lib/records/expenseType';
import type { Receipt, ReceiptLine } from '@vorund/korvo-exp-model/lib/records/receipt';
import { Fragment, type ReactElement } from 'react';
import { type ChosenRow, choiceOf, membersOf } from '../../../components/form/choices';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import type { Bound, FieldRow, FormTable } from '../../../components/form/formTable';
import { RemovableHeading } from '../../../components/form/RemovableHeading';
import { IconAdd } from '../../../components/icons';
import { Divider } from '../../../components/Spacers';
import { fromDictionary } from '../../../navigation/fromDictionary';
import { pick } from '../../../navigation/pick';
import { expenseTypeIcon } from '../../../shared/expenseTypeIcons';
import { AMOUNT_MISSING, amountFault, amountText } from '../Entries/amountRow';
import { type EntryFields, entryRows } from '../Entries/entryRows';
import { addLine, columnsOf, deleteLine, shownLine, totalOf, updateHead, updateLine } from './receiptEdits';

/** The form holds the receipt, and has rows for what stands in it. */
export interface ReceiptFields extends EntryFields {
  receipt: Receipt;
}

export interface ReceiptOptions {
  types: ExpenseType[];
  /** Of the receipt itself. */
  photo?: ReactElement;
  /** A new receipt has its number read. */
  hasNumber?: boolean;
  needsDate?: boolean;
}

type Table = FormTable<ReceiptFields>;

const typeRow = (
  place: string,
  value: ChosenRow | null,
  showCompoundExpType: boolean,
  change: (type: ChosenRow | null) => Receipt,
): FieldRow<ReceiptFields> => {
  const TypeIcon = expenseTypeIcon(value?.id);
  return {
    row: 'choice',
    field: `choice:expType#${place}`,
    title: '费用类型',
    required: '请选择费用类型',
    value,
    contentIcon: value ? <TypeIcon width={20} /> : undefined,
    pick: async (held: ChosenRow | null) => {
      const title = '选择费用类型';
      return pick('ExpenseTypeSelectModal', {
        title,
        value: held,
        excludePerdiem: true,
        showCompoundExpType,
      });
    },
    changes: (type: ChosenRow | null) => ({ receipt: change(type) }),
  };
};

/** A receipt as a person corrects it: by itself, or line by line. */
export function receiptRows(receipt: Receipt, { types, photo, hasNumber, needsDate }: ReceiptOptions): Table {
  const { head = {} } = receipt;
  const lines = receipt.lines ?? [];
  const isSplit = lines.length > 1;
  const patchHead = (patch: Receipt['head'] & object) => ({ receipt: updateHead(receipt, patch) });

  function rowsOfLine(line: ReceiptLine, place: number): Table {
    const patch = (entries: ReceiptLine) => ({ receipt: updateLine(receipt, place, entries) });
    const values = shownLine(line, types);
    const columns = columnsOf(types, line.expTypeId);
    return [
      {
        row: 'text',
        field: `typed:amount#${place}`,
        title: '金额',
        required: AMOUNT_MISSING,
        value: amountText(line.amount),
        textInputKeyboardType: 'decimal-pad',
        check: amountFault,
        changes: (amount?: string | null) => patch({ amount: amount ?? '' }),
      },
      ...(entryRows<ReceiptFields>({ columns, owner: 'receipt', values, place }, patch) as Table),
    ];
  }

  const blockOf = (line: ReceiptLine, place: number): Table => [
    <Divider key={`above ${place}`} />,
    {
      row: 'own',
      field: `typed:line#${place}`,
      title: `#${place + 1}明细`,
      changes: () => ({ receipt: deleteLine(receipt, place) }),
      draw: ({ title = '', onChange }: Bound<unknown>) => (
        <RemovableHeading title={title} onRemove={() => onChange(undefined)} />
      ),
    },
    typeRow(String(place), choiceOf(line, 'expType'), false, (type) =>
      updateLine(receipt, place, membersOf('expType', type)),
    ),
    ...rowsOfLine(line, place),
  ];

  return [
    typeRow('head', choiceOf(head, 'expType'), true, (type) =>
      updateHead(receipt, membersOf('expType', type)),
    ),
    hasNumber && {
      row: 'text',
      field: 'typed:receiptNo',
      title: '发票号码',
      value: head.receiptNo,
      changes: (receiptNo) => patchHead({ receiptNo: receiptNo ?? '' }),
    },
    {
      row: 'date',
      field: 'date:billingDate',
      title: '开票时间',
      required: needsDate && '请选择时间',
      value: head.billingDate,
      changes: (billingDate) => patchHead({ billingDate: billingDate ?? undefined }),
    },
    ...(isSplit
      ? [
          <FormFieldRow key="total" title="合计金额" value={`￥${totalOf(receipt)}`} />,
          ...lines.flatMap(blockOf),
        ]
      : rowsOfLine(lines[0] ?? {}, 0)),
    {
      row: 'own',
      field: 'typed:newLine',
      title: '增加明细',
      changes: () => ({ receipt: addLine(receipt) }),
      draw: ({ title, onChange }) => (
        <FormFieldRow
          icon={<IconAdd />}
          title={title}
          value=""
          showArrow={false}
          onPress={() => onChange(undefined)}
        />
      ),
    },
    <Divider key="above photo" />,
    photo && <Fragment key="photo">{photo}</Fragment>,
    photo && {
      row: 'choice',
      field: 'choice:receiptType',
      title: '发票类型',
      value: choiceOf(head, 'receiptType'),
      pick: fromDictionary('dic_receipt_type', '选择发票类型'),
      changes: (type) => patchHead(membersOf('receiptType', type)),
    },
  ];
}
