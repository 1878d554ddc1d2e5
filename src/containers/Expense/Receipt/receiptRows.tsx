import type { ExpenseType } from '@vorund/korvo-exp-model/lib/records/expenseType';
import type { Receipt, ReceiptLine } from '@vorund/korvo-exp-model/lib/records/receipt';
import { Fragment, type ReactElement } from 'react';
import { AddRow } from '../../../components/form/AddRow';
import { choiceOf, membersOf } from '../../../components/form/choices';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import type { Bound, FormTable } from '../../../components/form/formTable';
import { RemovableHeading } from '../../../components/form/RemovableHeading';
import { Divider } from '../../../components/Spacers';
import { yuan } from '../../../helpers/money';
import { fromDictionary } from '../../../navigation/fromDictionary';
import { amountRow } from '../Entries/amountRow';
import { columnsOf } from '../Entries/entries';
import { type EntryFields, entryRows } from '../Entries/entryRows';
import { typeRow } from '../Entries/typeRow';
import { addLine, deleteLine, linesOf, shownLine, totalOf, updateHead, updateLine } from './receiptEdits';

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

/** A receipt as a person corrects it: by itself, or line by line. */
export function receiptRows(receipt: Receipt, { types, photo, hasNumber, needsDate }: ReceiptOptions): Table {
  const { head = {} } = receipt;
  const lines = linesOf(receipt);
  const isSplit = lines.length > 1;
  const patchHead = (patch: Receipt['head'] & object) => ({ receipt: updateHead(receipt, patch) });

  function rowsOfLine(line: ReceiptLine, place: number): Table {
    const patch = (entries: ReceiptLine) => ({ receipt: updateLine(receipt, place, entries) });
    const values = shownLine(line, types);
    const columns = columnsOf(types, line.expTypeId);
    return [
      amountRow<ReceiptFields>({
        name: `amount#${place}`,
        title: '金额',
        amount: line.amount,
        change: (amount) => patch({ amount }),
      }),
      ...entryRows<ReceiptFields>(
        { columns, owner: 'receipt', values, place, isCorrected: !hasNumber },
        patch,
      ),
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
    typeRow<ReceiptFields>({
      place,
      value: choiceOf(line, 'expType'),
      offered: { excludePerdiem: true },
      change: (type) => ({ receipt: updateLine(receipt, place, membersOf('expType', type)) }),
    }),
    ...rowsOfLine(line, place),
  ];

  return [
    typeRow<ReceiptFields>({
      place: 'head',
      value: choiceOf(head, 'expType'),
      offered: { excludePerdiem: true, showCompoundExpType: true },
      change: (type) => patchHead(membersOf('expType', type)),
    }),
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
          <FormFieldRow key="total" title="合计金额" value={yuan(totalOf(receipt))} />,
          ...lines.flatMap(blockOf),
        ]
      : rowsOfLine(lines[0], 0)),
    {
      row: 'own',
      field: 'typed:newLine',
      title: '增加明细',
      changes: () => ({ receipt: addLine(receipt) }),
      draw: ({ title, onChange }) => <AddRow title={title} onPress={() => onChange(undefined)} />,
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
