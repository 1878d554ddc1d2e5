import type { FieldRow } from '../../../components/form/formTable';
import { getMoney } from '../../../helpers/money';
import type { EntryFields } from './entryRows';

type Amount = number | string | null | undefined;

/** An amount as it came, or as it is being typed; an empty one is still to be entered. */
const amountText = (amount: Amount) =>
  typeof amount === 'number' ? (amount && getMoney(amount)) || '' : (amount ?? '');

interface AmountRow<F> {
  name: string;
  title: string;
  amount: Amount;
  /** Nobody has to claim what they have spent. */
  mayBeZero?: boolean;
  change(amount: string): Partial<F>;
}

/** An amount of money, which a form holds as it was typed. */
export function amountRow<F extends EntryFields>(asked: AmountRow<F>) {
  const { name, title, amount, mayBeZero = false } = asked;
  const value = amountText(amount);
  const row: FieldRow<EntryFields> = {
    row: 'amount',
    field: `typed:${name}`,
    title,
    min: 0,
    // An empty one is told that alone.
    isPositive: !mayBeZero && value !== '',
    required: '请填写金额',
    value,
    changes: (text?: string | null) => asked.change(text ?? '') as Partial<EntryFields>,
  };
  return row as unknown as FieldRow<F>;
}
