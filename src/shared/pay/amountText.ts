import { getMoney } from '../../helpers/money';

/** An amount of an advice page, where commas may part the thousands. What is no number stays as it is. */
export function amountText(amount?: string | number | null): string {
  const text = String(amount ?? '');
  const value = Number(text.replaceAll(',', ''));
  return Number.isNaN(value) ? text : getMoney(value);
}
