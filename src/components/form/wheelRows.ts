import dayjs from 'dayjs';
import { asDay } from './period';

export type WheelValue = string | number;

export interface WheelRow {
  label: string;
  value: WheelValue;
}

/** The rows of the next column, by what stands in those before it. None after the last. */
export type WheelRows = (before: WheelValue[]) => WheelRow[] | undefined;

/**
 * The columns of a wheel and what stands in each: what is wanted, or the nearest where the columns before it leave no
 * room for that. So a 31st becomes a 28th in February.
 */
export function standing(rowsAfter: WheelRows, wanted: readonly WheelValue[]) {
  const columns: { rows: WheelRow[]; at: number }[] = [];
  const chosen: WheelValue[] = [];
  for (let rows = rowsAfter([]); rows?.length; rows = rowsAfter(chosen)) {
    const at = placeOf(wanted[columns.length], rows);
    columns.push({ rows, at });
    chosen.push(rows[at].value);
  }
  return { columns, chosen };
}

function placeOf(wanted: WheelValue | undefined, rows: WheelRow[]) {
  const same = rows.findIndex(({ value }) => String(value) === String(wanted));
  const before = () => rows.findLastIndex(({ value }) => Number(value) <= Number(wanted));
  return Math.max(0, same >= 0 ? same : before());
}

export interface DateLimits {
  /** Dates in any form that dayjs reads. */
  min?: string;
  max?: string;
}

const PARTS = [
  { digits: 4, unit: '年' },
  { digits: 2, unit: '月' },
  { digits: 2, unit: '日' },
];

const upTo = (last: number, first = 1) =>
  Array.from({ length: Math.max(0, last - first + 1) }, (_, place) => first + place);

/** The rows of a choice among the first numbers. */
export const numbersUpTo = (last: number): WheelRow[] =>
  upTo(last).map((value) => ({ label: String(value), value }));

export const isoDate = (date?: string | Date | null) => {
  const day = dayjs(asDay(date) ?? Number.NaN);
  return day.isValid() ? day.format('YYYY-MM-DD') : undefined;
};

const partsOf = (date: string) => date.split('-').map(Number);
export const dateOf = (parts: WheelValue[]) =>
  parts.map((part, place) => String(part).padStart(PARTS[place].digits, '0')).join('-');

/**
 * Years, months and days between two limits. A present value outside them can stay: it has rows of its own. Without a
 * value the wheel starts at a day between the limits.
 */
export function dateWheel(value: string | undefined, otherwise: string, { min, max }: DateLimits) {
  const first = isoDate(min) ?? '1800-01-01';
  const last = isoDate(max) ?? dayjs().add(100, 'year').format('YYYY-MM-DD');
  const start = partsOf(value ?? (otherwise > last ? last : otherwise < first ? first : otherwise));
  const years = upTo(partsOf(last)[0], partsOf(first)[0]);
  if (value && !years.includes(start[0])) years[start[0] < years[0] ? 'unshift' : 'push'](start[0]);

  const rows: WheelRows = (before) => {
    if (before.length === PARTS.length) return;
    const [year = 0, month = 0] = before.map(Number);
    const numbers = [years, upTo(12), upTo(new Date(year, month, 0).getDate())][before.length];
    return numbers
      .filter((number) => {
        const date = dateOf([...before, number]);
        const isWithin = date >= first.slice(0, date.length) && date <= last.slice(0, date.length);
        return isWithin || value?.startsWith(date);
      })
      .map((number) => ({ label: `${number}${PARTS[before.length].unit}`, value: number }));
  };
  return { rows, start };
}
