import { expect, test } from 'vitest';
import { getCapitalizedMoney, getMoney, getPercent } from '../money';

test.each([
  [1234.5, '1234.50', '1,234.50'],
  [-1234567.891, '-1234567.89', '-1,234,567.89'],
  [-123, '-123.00', '-123.00'],
  [1.005, '1.01', '1.01'],
  [-0.001, '0.00', '0.00'],
  ['88.1', '88.10', '88.10'],
  [undefined, '0.00', '0.00'],
  ['面议', '面议', '面议'],
])('the amount %s, plain and grouped', (amount, plain, grouped) => {
  expect([getMoney(amount), getMoney(amount, 'grouped')]).toEqual([plain, grouped]);
});

test.each([
  ['1234.56', '壹仟贰佰叁拾肆元伍角陆分'],
  [10, '壹拾元整'],
  [1001, '壹仟零壹元整'],
  [1.05, '壹元零伍分'],
  [0.5, '伍角'],
  ['0.05', '伍分'],
  [100000000, '壹亿元整'],
  [1.999, '壹元玖角玖分'],
  ['0.00', '零元整'],
  ['-1', '数据非法'],
  ['01', '数据非法'],
  ['1,000', '数据非法'],
  ['1234567890123', '数据非法'],
])('the amount %s in capital numerals', (amount, text) => {
  expect(getCapitalizedMoney(amount)).toBe(text);
});

test('a share in per cent', () => expect(getPercent(0.1234)).toBe('12.34%'));
