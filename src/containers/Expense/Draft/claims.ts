import type { ExpenseLineDetail } from '@vorund/korvo-exp-model/lib/records/report';
import { getMoney } from '../../../helpers/money';
import { amountRow } from '../Entries/amountRow';

/** All that was spent, unless something else was entered. */
export const claimOf = ({ reimbursementClaimed, grossAmount }: ExpenseLineDetail) =>
  reimbursementClaimed ?? grossAmount;

/** An expense as its form takes it: with what was spent as a number, be it sent as a text, and no claim of just that. */
export function openedDetail(detail: ExpenseLineDetail): ExpenseLineDetail {
  const grossAmount = Number(detail.grossAmount ?? 0);
  const claimed = Number(claimOf(detail) ?? 0);
  const reimbursementClaimed = claimed === grossAmount ? undefined : getMoney(claimed);
  return { ...detail, grossAmount, reimbursementClaimed };
}

/** What is claimed, up to what was spent. `onClaim` learns whether somebody has typed just that. */
export function claimRow(detail: ExpenseLineDetail, onClaim: (claimsAll: boolean) => void) {
  const spent = Number(detail.grossAmount);
  return {
    ...amountRow('reimbursementClaimed', '申请报销额', claimOf(detail)),
    isPositive: false,
    isOffered: detail.reimbursementClaimed === undefined,
    max: spent || undefined,
    changes(text?: number | string | null) {
      onClaim(Number(text) === spent);
      return { reimbursementClaimed: text ?? '' };
    },
  };
}
