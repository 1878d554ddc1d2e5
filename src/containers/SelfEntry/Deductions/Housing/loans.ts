import type { HouseLoan } from '@vorund/korvo-payroll-model/lib/records/deduction';
import type { Choice } from '@vorund/korvo-util';

/** From the housing fund, or from a bank. */
export type Lender = 'fund' | 'bank';

export const TYPES = { fund: 1, bank: 2 };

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
