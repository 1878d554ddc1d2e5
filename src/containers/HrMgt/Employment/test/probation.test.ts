import { expect, test } from 'vitest';
import { faultOfMonths, faultOfSalary } from '../probation';

test.each([
  [2, 0, 1],
  [3, 1, 2],
  [11, 1, 2],
  [12, 2, 3],
  [35, 2, 3],
  [36, 6, 7],
])('a contract of %d months has a probation of %d, not of %d', (contract, allowed, refused) => {
  expect(faultOfMonths(String(allowed), contract)).toBeUndefined();
  expect(faultOfMonths(String(refused), contract)).toBeTruthy();
});

test('a probation is paid with four fifths at least, where both are known', () => {
  expect(faultOfSalary('4000', '5000')).toBeUndefined();
  expect(faultOfSalary('5510.4', '6888')).toBeUndefined();
  expect(faultOfSalary('3999', '5000')).toBeTruthy();
  expect(faultOfSalary('3999', '')).toBeUndefined();
});
