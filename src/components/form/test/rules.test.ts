import { expect, test, vi } from 'vitest';
import {
  type AmountLimits,
  amountFault,
  plainNumber,
  wholeNumberFault,
  wholeNumberIn,
  withoutZeros,
} from '../numbers';
import { dayText, lastDayFrom } from '../period';
import { isoDate } from '../wheelRows';

test.each<[typed: unknown, limits: AmountLimits, fault?: string]>([
  ['12.5', { isPositive: true }],
  ['-3', {}],
  [undefined, { isPositive: true }, '请输入数字'],
  [null, { isPositive: true }, '金额必须大于零'],
  ['0.00', { isPositive: true }, '金额必须大于零'],
  ['1e3', {}, '请输入数字'],
  ['1,200', {}, '请输入数字'],
  ['.', {}, '请输入数字'],
  ['0.0060', {}, '最多2位小数'],
  [1.005, {}],
  ['8333.3333', { known: '8333.3333' }],
  ['500.01', { max: 500 }, '不得大于500'],
])('the amount %j within %j: %s', (typed, limits, fault) => {
  expect(amountFault(typed, limits)).toBe(fault);
});

test.each([
  ['6222 0212 ', '62220212'],
  ['\u202d138 0000\u202c', '1380000'],
  ['￥1,234.50', '1234.50'],
  ['1,5', '1,5'],
  ['60。5', '60.5'],
])('typed or pasted into a number, %j is %j', (given, number) => expect(plainNumber(given)).toBe(number));

test.each([
  [5000, '5000'],
  ['5000.00', '5000'],
  ['0.50', '0.5'],
  ['0028', '0028'],
  ['1.10.0', '1.10.0'],
  [null, null],
])('%j without the zeros that say nothing is %j', (told, plain) => expect(withoutZeros(told)).toBe(plain));

test.each<[typed: string, held: unknown, fault?: string]>([
  ['007', 7],
  ['31', 31, '不得大于30'],
  ['1.5', '1.5', '请输入整数'],
  ['-', '-', '请输入整数'],
  ['99999999999999999999', '99999999999999999999', '请输入整数'],
])('the whole number %j is held as %j: %s', (typed, held, fault) => {
  expect(wholeNumberIn(typed)).toBe(held);
  expect(wholeNumberFault(held, { min: 1, max: 30 })).toBe(fault);
});

test('a period may end on the day that it begins, and not before', () => {
  const { check } = lastDayFrom('2020-03-01T09:30:00', '太早');
  expect(['2020-02-29', '2020-03-01', null].map(check)).toEqual(['太早', undefined, undefined]);
});

test('on a phone in America a form keeps the days that a service sends as midnight of universal time', () => {
  vi.stubEnv('TZ', 'America/Los_Angeles');
  const sent = '2007-07-08T00:00:00.000Z';
  expect([dayText(sent), isoDate(sent)]).toEqual(['2007-07-08', '2007-07-08']);
  expect(lastDayFrom(sent, '太早').check('2007-07-07')).toBe('太早');
  vi.unstubAllEnvs();
});
