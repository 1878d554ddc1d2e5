import type { HouseLoan } from '@vorund/korvo-payroll-model/lib/records/deduction';
import type { Choice } from '@vorund/korvo-util';
import { FormFieldRow } from '../../../components/form/FormFieldRow';
import type { Bound, FormTable } from '../../../components/form/formTable';
import { RemovableHeading } from '../../../components/form/RemovableHeading';
import { IconAdd } from '../../../components/icons';
import { Divider } from '../../../components/Spacers';
import { fromDictionary } from '../../../navigation/fromDictionary';
import { LOANS, labelOf } from './houseOptions';
import { yearsAround } from './periods';

/** From the housing fund, or from a bank. */
type Lender = 'fund' | 'bank';

const TYPES = { fund: 1, bank: 2 };

/** What a form has of both loans, field by field. */
export type LoanValues = { [has in `${Lender}Has`]: boolean } & {
  [text in `${Lender}${'ContractNo' | 'FirstDate' | 'Months'}`]?: string | null;
} & Choice<`${Lender}Type`>;

/** Of several loans of one kind the last counts. */
export function loanValues(lender: Lender, loans: HouseLoan[]) {
  const loan = loans.findLast(({ loanType }) => Number(loanType) === TYPES[lender]);
  return {
    [`${lender}Has`]: Boolean(loan),
    [`${lender}TypeId`]: loan?.bankTypeId,
    [`${lender}TypeName`]: loan?.bankTypeName,
    [`${lender}ContractNo`]: loan?.loanContractNo,
    [`${lender}FirstDate`]: loan?.firstRepaymentDate,
    [`${lender}Months`]: loan?.loanMonthes == null ? undefined : String(loan.loanMonthes),
  } as LoanValues;
}

export const loanOf = (lender: Lender, values: LoanValues): HouseLoan | undefined =>
  values[`${lender}Has`]
    ? {
        loanType: TYPES[lender],
        bankTypeId: values[`${lender}TypeId`],
        bankTypeName: values[`${lender}TypeName`],
        loanContractNo: values[`${lender}ContractNo`],
        firstRepaymentDate: values[`${lender}FirstDate`],
        loanMonthes: values[`${lender}Months`],
      }
    : undefined;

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
          <FormFieldRow
            icon={<IconAdd />}
            title={title}
            value=""
            showArrow={false}
            onPress={() => onChange(true)}
          />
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
