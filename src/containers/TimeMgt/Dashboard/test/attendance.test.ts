import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import { daysOf, type Range, sharesOf } from '../attendance';

test.each<[Range, today: string, first: string, last: string]>([
  ['today', '2020-06-03', '2020-06-03', '2020-06-03'],
  ['yesterday', '2020-03-01', '2020-02-29', '2020-02-29'],
  // On a Wednesday, and on a Sunday.
  ['lastWeek', '2020-06-03', '2020-05-24', '2020-05-30'],
  ['lastWeek', '2020-06-07', '2020-05-31', '2020-06-06'],
  ['lastMonth', '2020-03-31', '2020-02-01', '2020-02-29'],
  ['lastMonth', '2021-01-15', '2020-12-01', '2020-12-31'],
])('%s on %s', (range, today, first, last) => {
  expect(daysOf(range, dayjs(today))).toEqual([first, last]);
});

const records = (...types: number[]) => types.map((tmTypeId) => ({ tmTypeId }));
const textsOf = (attendance: Parameters<typeof sharesOf>[0]) =>
  sharesOf(attendance).shares.map(({ text }) => text);

test('the figures of a period belong to a whole, and are no shares while a part of it is missing', () => {
  const attendance = { present: records(110, 110, 210), leaves: records(420), duties: [], abnormals: [] };
  expect(sharesOf(attendance).normal).toBe('50%');
  expect(textsOf(attendance)).toEqual([
    '2人次 · 50%',
    '1人次 · 25%',
    '1人次 · 25%',
    '0人次 · 0%',
    '0人次 · 0%',
  ]);
  const partial = { ...attendance, present: undefined };
  expect(sharesOf(partial).normal).toBe('');
  expect(textsOf(partial)).toEqual(['未能读取', '未能读取', '1人次', '0人次', '0人次']);
  const none = { present: [], leaves: [], duties: [], abnormals: [] };
  expect(sharesOf(none).normal).toBe('暂无记录');
});
