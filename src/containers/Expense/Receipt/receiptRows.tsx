import type { ExpenseType } from '@vorund/korvo-exp-model/lib/records/expenseType';
import type { Receipt, ReceiptHead, ReceiptLine } from '@vorund/korvo-exp-model/lib/records/receipt';
import { Fragment, type ReactElement } from 'react';
import { AddRow } from '../../../components/form/AddRow';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import type { FormTable } from '../../../components/form/formTable';
import { partRows } from '../../../components/form/partRows';
import { RemovableHeading } from '../../../components/form/RemovableHeading';
import { Divider } from '../../../components/Spacers';
import { yuan } from '../../../helpers/money';
import { fromDictionary } from '../../../navigation/fromDictionary';
import { amountRow } from '../Entries/amountRow';
import { columnsOf, type Entries } from '../Entries/entries';
import { entryRows } from '../Entries/entryRows';
import { typeRow } from '../Entries/typeRow';
import { addLine, deleteLine, linesOf, shownLine, totalOf, updateHead, updateLine } from './receiptEdits';

export interface ReceiptFields {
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
  const lines = linesOf(receipt);
  const isSplit = lines.length > 1;
  const { head = {} } = receipt;

  const rowsOfHead = (rows: FormTable<ReceiptHead>): Table =>
    partRows({
      field: 'receipt',
      part: 'head',
      values: head,
      rows,
      put: (patch) => updateHead(receipt, patch),
    });

  function rowsOfLine(line: ReceiptLine, place: number): Table {
    const columns = columnsOf(types, line.expTypeId);
    const values = shownLine(line, types);
    const rows: FormTable<ReceiptLine & Entries> = [
      isSplit && typeRow(line, { excludePerdiem: true }),
      amountRow('amount', '金额', line.amount),
      ...entryRows({ columns, owner: 'receipt', values, entered: line, isCorrected: !hasNumber }),
    ];
    return partRows({
      field: 'receipt',
      part: place,
      values,
      rows,
      put: (patch) => updateLine(receipt, place, patch),
    });
  }

  const blockOf = (line: ReceiptLine, place: number): Table => [
    <Divider key={`above ${place}`} />,
    {
      row: 'own',
      field: 'receipt',
      part: place,
      title: `#${place + 1}明细`,
      draw: ({ title, onChange }) => (
        <RemovableHeading title={title} onRemove={() => onChange(deleteLine(receipt, place))} />
      ),
    },
    ...rowsOfLine(line, place),
  ];

  return [
    ...rowsOfHead([
      typeRow(head, { excludePerdiem: true, showCompoundExpType: true }),
      hasNumber && {
        row: 'text',
        field: 'receiptNo',
        title: '发票号码',
        changes: (receiptNo) => ({ receiptNo: receiptNo ?? '' }),
      },
      { row: 'date', field: 'billingDate', title: '开票时间', required: needsDate && '请选择时间' },
    ]),
    ...(isSplit
      ? [
          <FormFieldRow key="total" title="合计金额" value={yuan(totalOf(receipt))} />,
          ...lines.flatMap(blockOf),
        ]
      : rowsOfLine(lines[0], 0)),
    {
      row: 'own',
      field: 'receipt',
      title: '增加明细',
      draw: ({ title, onChange }) => <AddRow title={title} onPress={() => onChange(addLine(receipt))} />,
    },
    <Divider key="above photo" />,
    photo && <Fragment key="photo">{photo}</Fragment>,
    ...rowsOfHead([
      photo && {
        row: 'named',
        field: 'receiptType',
        title: '发票类型',
        pick: fromDictionary('dic_receipt_type', '选择发票类型'),
      },
    ]),
  ];
}
