/** A company's expenses in one year. */
export interface YearFigures {
  /** Reports waiting for approval. */
  reportCount?: number;
  /** Reports waiting for settlement. */
  settleCount?: number;
  amountTotal?: number;
  sumByOrgMonthData?: { name: string; amount: number }[];
}
