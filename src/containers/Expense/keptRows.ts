import { listOf } from '../../helpers/records';

/** Rows of a draft that were deleted stay in it, marked, until it is saved. */
export const keptRows = <T extends { operation?: string }>(rows?: T[] | null) =>
  listOf(rows).filter(({ operation }) => operation !== 'DEL');
