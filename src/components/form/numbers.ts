interface Limits {
  min?: number;
  max?: number;
}

export interface AmountLimits extends Limits {
  /** Zero is refused too. */
  isPositive?: boolean;
  /** As the company has it already, be it with more decimals than people may type. */
  known?: unknown;
}

/**
 * What a phone puts into the numbers that it offers, or that are copied from its contacts: blanks, and marks that nobody sees.
 * React Native has Android take them in a field for numbers too.
 */
const SPACING = /[\s\u202a-\u202e]/g;
/** As amounts are shown, from where people copy them. */
const SHOWN_AMOUNT = /^[￥¥]?-?(\d{1,3}(,\d{3})+|\d+)(\.\d+)?$/;
const DECIMAL_COMMA = /^(-?\d*),(\d{0,2})$/;

/** A number as it was typed or pasted, without what only makes it easier to read. */
export function plainNumber(given: string, hasCommaForPoint = false) {
  // An iPhone's keys for Chinese have this full stop where others have the point.
  const text = given.replace(SPACING, '').replace('。', '.');
  if (SHOWN_AMOUNT.test(text)) return text.replace(/[￥¥,]/g, '');
  return hasCommaForPoint ? text.replace(DECIMAL_COMMA, '$1.$2') : text;
}

const WHOLE = /^-?\d+$/;
const DECIMAL = /^-?(\d+\.?\d*|\.\d+)$/;

/** Services tell one number as 5000 or as "5000.00"; here it is one text. */
export const withoutZeros = (value: unknown) =>
  DECIMAL.test(String(value)) ? String(value).replace(/(\.\d*[1-9])0+$|\.0*$/, '$1') : value;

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
export function amountFault(value: unknown, { isPositive, known, ...limits }: AmountLimits) {
  const text = String(value ?? '').trim();
  if (value === undefined || (text && !DECIMAL.test(text))) return '请输入数字';
  if (isPositive && Number(text) <= 0) return '金额必须大于零';
  // Nothing that was typed is rounded. What is still a number came so from the service.
  if (typeof value === 'string' && value !== known && /\.\d{3}/.test(text)) return '最多2位小数';
  return limitFault(Number(text), limits);
}

function limitFault(number: number, { min = -Infinity, max = Infinity }: Limits) {
  if (number < min) return `不得小于${min}`;
  if (number > max) return `不得大于${max}`;
}
