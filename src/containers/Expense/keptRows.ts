import { getMoney } from '../../helpers/money';

/** Rows of a draft that were deleted stay in it, marked, until it is saved. */
export const keptRows = <T extends { operation?: string }>(rows?: T[] | null) =>
  (rows ?? []).filter(({ operation }) => operation !== 'DEL');

type Amount = Parameters<typeof getMoney>[0];

/** Adds up in cents, where nothing is lost. */
export const sumOf = (amounts: (Amount | undefined)[]) =>
  amounts.reduce<number>((cents, amount) => cents + Math.round(Number(getMoney(amount)) * 100), 0) / 100;
