import { AddRow } from '../../../../components/form/AddRow';
import type { Bound, FormTable } from '../../../../components/form/formTable';
import { RemovableHeading } from '../../../../components/form/RemovableHeading';
import { Divider } from '../../../../components/Spacers';
import { fromDictionary } from '../../../../navigation/fromDictionary';
import { yearsAround } from '../periods';
import { LOANS, labelOf } from './houseOptions';
import { type Lender, type LoanValues, loanValues, TYPES } from './loans';

/** One loan, which can be added and taken away. */
export function loanRows(lender: Lender, values: LoanValues): FormTable<LoanValues> {
  const title = labelOf(LOANS, TYPES[lender]) ?? '';
  const has = values[`${lender}Has`];
  return [
    <Divider key={`above ${lender}`} />,
    {
      row: 'own',
      field: `${lender}Has`,
      title,
      changes: (has: boolean) => ({ ...loanValues(lender, []), [`${lender}Has`]: has }),
      draw: ({ onChange }: Bound<boolean>) =>
        has ? (
          <RemovableHeading title={title} onRemove={() => onChange(false)} />
        ) : (
          <AddRow title={title} onPress={() => onChange(true)} />
        ),
    },
    ...(has ? rowsOf(lender) : []),
  ];
}

const rowsOf = (lender: Lender): FormTable<LoanValues> => [
  {
    row: 'named',
    field: `${lender}Type`,
    title: '贷款银行',
    pick: fromDictionary('dic_bank_type', '选择贷款银行'),
  },
  { row: 'text', field: `${lender}ContractNo`, title: '贷款合同编号', required: '请填写贷款合同编号' },
  {
    row: 'date',
    field: `${lender}FirstDate`,
    title: '首次还款日期',
    required: '请选择首次还款日期',
    // A loan runs for up to thirty years.
    ...yearsAround(30),
  },
  {
    row: 'text',
    field: `${lender}Months`,
    title: '贷款期限(月数)',
    textInputKeyboardType: 'number-pad',
    required: '请填写贷款期限(月数)',
    check: (months?: string | null) =>
      months && Number.isNaN(Number(months)) ? '请填写贷款期限(月数)' : undefined,
  },
];
