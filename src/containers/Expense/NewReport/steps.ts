/** What a new report is asked for, one after the other. */
const STEPS = ['receipts', 'review', 'trip', 'companions', 'schedule', 'report'] as const;

export type Step = (typeof STEPS)[number];

interface Asked {
  hasReceipts: boolean;
  hasTrip: boolean;
}

/** The steps that this report has: without a trip nobody asks for it. */
export const stepsOf = ({ hasReceipts, hasTrip }: Asked): Step[] =>
  STEPS.filter((step) => {
    if (step === 'receipts') return hasReceipts;
    return hasTrip || (step !== 'companions' && step !== 'schedule');
  });
