interface Limits {
  min?: number;
  max?: number;
}

export interface AmountLimits extends Limits {
  /** Zero is refused too. */
  isPositive?: boolean;
  /** How many digits may follow the point; any number when absent. */
  decimals?: number;
}

const WHOLE = /^-?\d+$/;
const DECIMAL = /^-?(\d+\.?\d*|\.\d+)$/;

/** A whole number as its row holds it: as a number, or as the text that is none yet. */
export function wholeNumberIn(text: string | null) {
  const number = Number(text);
  return text && WHOLE.test(text) && Number.isSafeInteger(number) ? number : text;
}

export function wholeNumberFault(value: unknown, limits: Limits) {
  const number = wholeNumberIn(String(value));
  return typeof number === 'number' ? limitFault(number, limits) : '请输入整数';
}

/** An amount that was emptied counts as zero, one that was never typed is no number. */
export function amountFault(value: unknown, { isPositive, decimals, ...limits }: AmountLimits) {
  const text = String(value ?? '').trim();
  if (value === undefined || (text && !DECIMAL.test(text))) return '请输入数字';
  if (isPositive && Number(text) <= 0) return '金额必须大于零';
  if (decimals !== undefined && (text.split('.')[1] ?? '').length > decimals) return `最多${decimals}位小数`;
  return limitFault(Number(text), limits);
}

function limitFault(number: number, { min = -Infinity, max = Infinity }: Limits) {
  if (number < min) return `不得小于${min}`;
  if (number > max) return `不得大于${max}`;
}
