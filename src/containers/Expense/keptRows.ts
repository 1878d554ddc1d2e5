/** Rows of a draft that were deleted stay in it, marked, until it is saved. */
export const keptRows = <T extends { operation?: string }>(rows?: T[] | null) =>
  (rows ?? []).filter(({ operation }) => operation !== 'DEL');
