import type { HouseLoan } from '@vorund/korvo-payroll-model/lib/records/deduction';
import { getDate } from '../../../../helpers/dates';

/** From the housing fund, or from a bank. */
export const TYPES = { fund: 1, bank: 2 };

export type Lender = keyof typeof TYPES;

export type Loans = { [lender in Lender]?: HouseLoan | null };

/** A loan as people fill it in. Of several of one kind the last counts. */
export function loanOf(lender: Lender, loans: HouseLoan[]): HouseLoan | undefined {
  const loanType = TYPES[lender];
  const loan = loans.findLast((one) => Number(one.loanType) === loanType);
  if (!loan) return;
  const { bankTypeId, bankTypeName, loanContractNo, firstRepaymentDate, loanMonthes } = loan;
  return {
    loanType,
    bankTypeId,
    bankTypeName,
    loanContractNo,
    firstRepaymentDate: getDate(firstRepaymentDate),
    loanMonthes: loanMonthes == null ? undefined : String(loanMonthes),
  };
}
