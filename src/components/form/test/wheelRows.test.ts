import { expect, test } from 'vitest';
import { dateOf, dateWheel, standing } from '../wheelRows';

const LIMITS = { min: '1970-01-01', max: '2126-12-30' };

test.each([
  ['2027-01-31', [2027, 2, 31], '2027-02-28'],
  ['2028-01-31', [2028, 2, 31], '2028-02-29'],
  ['2027-01-31', [2027, 3, 31], '2027-03-31'],
  ['2126-11-30', [2126, 12, 31], '2126-12-30'],
  // What lies outside the limits stays until it is turned.
  ['1955-03-01', undefined, '1955-03-01'],
  ['9998-12-31', undefined, '9998-12-31'],
  ['1955-03-01', [1970, 3, 1], '1970-03-01'],
  ['1955-03-01', [1955, 4, 2], '1955-03-01'],
])('%s, turned to %j, gives %s', (value, turned, expected) => {
  const { rows, start } = dateWheel(value, '2027-01-01', LIMITS);
  expect(dateOf(standing(rows, turned ?? start).chosen)).toBe(expected);
});

test.each([
  ['2026-12-30', { min: '2027-03-05' }, '2027-03-05'],
  ['2026-12-30', { max: '2010-06-15' }, '2010-06-15'],
  ['2026-12-30', { min: '2027-01-01', max: '2026-01-01' }, ''],
])('a wheel without a value starts between its limits', (today, limits, expected) => {
  const { rows, start } = dateWheel(undefined, today, limits);
  expect(dateOf(standing(rows, start).chosen)).toBe(expected);
});
