import { getMoney } from '../../../helpers/money';

type Amount = number | string | null | undefined;

/** An amount as it came, or as it is being typed; an empty one is still to be entered. */
const amountText = (amount: Amount) =>
  typeof amount === 'number' ? (amount && getMoney(amount)) || '' : (amount ?? '');

/** An amount of money, which a form holds as it was typed. */
export function amountRow<F extends string>(field: F, title: string, amount: Amount) {
  const value = amountText(amount);
  return {
    row: 'amount' as const,
    field,
    title,
    min: 0,
    // An empty one is told that alone.
    isPositive: value !== '',
    required: '请填写金额',
    value,
    changes: (text: Amount) => ({ [field]: text ?? '' }) as { [K in F]: string },
  };
}
