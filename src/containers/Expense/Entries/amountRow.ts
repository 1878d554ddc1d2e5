import { getMoney } from '../../../helpers/money';

type Amount = number | string | null | undefined;

export const AMOUNT_MISSING = '请填写金额';

/** What is wrong with an amount that a person has entered. */
export function amountFault(text?: string | null) {
  if (!text) return;
  if (Number.isNaN(Number(text))) return '请输入数字';
  return Number(text) > 0 ? undefined : '金额必须大于零';
}

/** An amount as it came, or as it is being typed; an empty one is still to be entered. */
export const amountText = (amount: Amount) =>
  typeof amount === 'number' ? (amount && getMoney(amount)) || '' : (amount ?? '');
