import { getMoney } from '../../helpers/money';

/** An amount of a pay advice, without the commas that it may come with. What is no number stays as it is. */
export function plainAmount(amount?: string | number | null): string {
  const text = String(amount ?? '');
  const value = Number(text.replaceAll(',', ''));
  return Number.isNaN(value) ? text : getMoney(value);
}
