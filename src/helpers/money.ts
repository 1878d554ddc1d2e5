type Amount = number | string | null;

/** Rounds half away from zero by what the decimal text says: 1.005 is 1.01, though no double is exactly 1.005. */
function twoDecimals(value: number): string {
  const cents = Math.round(Number((Math.abs(value) * 100).toPrecision(15)));
  return `${value < 0 && cents > 0 ? '-' : ''}${(cents / 100).toFixed(2)}`;
}

/** A text that is no amount stays as it is. Only what is `grouped` has commas between its thousands. */
export function getMoney(amount?: Amount, grouped?: 'grouped'): string {
  const value = Number(amount || 0);
  if (!Number.isFinite(value)) return String(amount);
  const text = twoDecimals(value);
  return grouped ? text.replace(/\B(?=(\d{3})+\.)/g, ',') : text;
}

export const yuan = (amount?: Amount, grouped?: 'grouped') => `￥${getMoney(amount, grouped)}`;

/** Adds up in cents, which loses nothing. */
export const sumOf = (amounts: (Amount | undefined)[]) =>
  amounts.reduce<number>((cents, amount) => cents + Math.round(Number(getMoney(amount)) * 100), 0) / 100;

export function getPercent(ratio?: Amount): string {
  const value = Number(ratio || 0) * 100;
  return Number.isFinite(value) ? `${twoDecimals(value)}%` : String(ratio);
}

const NUMERALS = '零壹贰叁肆伍陆柒捌玖';
const UNITS = '仟佰拾亿仟佰拾万仟佰拾元角分';

/** An amount as cheques and contracts write it. */
export function getCapitalizedMoney(amount?: Amount): string {
  const [text, integer, fraction = ''] = /^(0|[1-9]\d*)(?:\.(\d+))?$/.exec(String(amount)) ?? [];
  if (!text || integer.length > 12) return '数据非法';
  const digits = integer + fraction.padEnd(2, '0').slice(0, 2);
  if (Number(digits) === 0) return '零元整';
  const units = UNITS.slice(-digits.length);
  return [...digits]
    .map((digit, place) => NUMERALS[Number(digit)] + units[place])
    .join('')
    .replace(/零[仟佰拾角]/g, '零')
    .replace(/零+/g, '零')
    .replace(/零([万亿元])/g, '$1')
    .replace('亿万', '亿')
    .replace(/^元零?|零分/g, '')
    .replace(/元$/, '元整');
}
