import type { Id } from '@vorund/korvo-util';

export type ExpenseParams = {
  SelfExpense: undefined;
  /** `onDone` is told "report" after a submission. */
  SelfExpReportDraftModify: { reportId?: Id; onDone?(tab?: 'report'): void };
};
