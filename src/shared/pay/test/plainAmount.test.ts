import { expect, test } from 'vitest';
import { plainAmount } from '../plainAmount';

test.each([
  ['12,000.00', '12000.00'],
  ['-1,250.5', '-1250.50'],
  ['', '0.00'],
  [undefined, '0.00'],
  ['免税', '免税'],
])('an amount of %s reads %s', (amount, text) => expect(plainAmount(amount)).toBe(text));
