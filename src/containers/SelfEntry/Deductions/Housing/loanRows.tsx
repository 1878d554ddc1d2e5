import type { HouseLoan } from '@vorund/korvo-payroll-model/lib/records/deduction';
import { AddRow } from '../../../../components/form/AddRow';
import type { FormTable } from '../../../../components/form/formTable';
import { partRows } from '../../../../components/form/partRows';
import { RemovableHeading } from '../../../../components/form/RemovableHeading';
import { Divider } from '../../../../components/Spacers';
import { fromDictionaryOrNone } from '../../../../navigation/fromDictionary';
import { labelOf } from '../labelOf';
import { yearsAround } from '../periods';
import { LOANS } from './houseOptions';
import { type Lender, type Loans, TYPES } from './loans';

/** One loan, which can be added and taken away. */
export function loanRows(lender: Lender, { [lender]: loan }: Loans): FormTable<Loans> {
  const loanType = TYPES[lender];
  const title = labelOf(LOANS, loanType) ?? '';
  return [
    <Divider key={`above ${lender}`} />,
    {
      row: 'own',
      field: lender,
      title,
      draw: ({ onChange }) =>
        loan ? (
          <RemovableHeading title={title} onRemove={() => onChange(null)} />
        ) : (
          <AddRow title={title} onPress={() => onChange({ loanType })} />
        ),
    },
    ...(loan
      ? partRows({ field: lender, values: loan, rows: rowsOfLoan(), put: (patch) => ({ ...loan, ...patch }) })
      : []),
  ];
}

const rowsOfLoan = (): FormTable<HouseLoan> => [
  {
    row: 'named',
    field: 'bankType',
    title: '贷款银行',
    pick: fromDictionaryOrNone('dic_bank_type', '选择贷款银行'),
  },
  { row: 'text', field: 'loanContractNo', title: '贷款合同编号', required: '请填写贷款合同编号' },
  {
    row: 'date',
    field: 'firstRepaymentDate',
    title: '首次还款日期',
    required: '请选择首次还款日期',
    // A loan runs for up to thirty years.
    ...yearsAround(30),
  },
  {
    row: 'text',
    field: 'loanMonthes',
    title: '贷款期限(月数)',
    textInputKeyboardType: 'number-pad',
    required: '请填写贷款期限(月数)',
    check: (months) => (months && Number.isNaN(Number(months)) ? '请填写贷款期限(月数)' : undefined),
  },
];
