/** Time reports are asked for by instants: whole days of universal time, wherever the phone is. */
export function instantsOf(firstDay: string, lastDay: string) {
  return { startDate: `${firstDay}T00:00:00.000Z`, endDate: `${lastDay}T23:59:59.999Z` };
}

/** "从…到…", as the company keeps it of who has read what. */
export const writtenPeriod = ({ startDate, endDate }: ReturnType<typeof instantsOf>) =>
  `从${new Date(startDate)}到${new Date(endDate)}`;
