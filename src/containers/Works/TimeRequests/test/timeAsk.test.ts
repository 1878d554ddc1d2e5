import type { TimeType } from '@vorund/korvo-time-model/lib/records/timeType';
import dayjs from 'dayjs';
import { afterAll, beforeAll, describe, expect, test, vi } from 'vitest';
import { getDate } from '../../../../helpers/dates';
import { daysToWork, exchangeFault, shiftsOffered } from '../exchanges';
import { dutyLengthType, lastDayOf, lengthInOneDay, privateLeaveRequest, withUnit } from '../leave';
import { partialDaysOf } from '../partialDays';

beforeAll(() => vi.useFakeTimers({ now: new Date('2024-05-06T09:00') }));
afterAll(() => vi.useRealTimers());

const type: TimeType = { id: 420, name: '年休假', unit_id: 4 };
const midnight = (date: string) => dayjs(date).toISOString();

describe('a private leave', () => {
  test.each([
    ['half a day ends at the next midnight', { timeLength: 'am', amount: 0.5 }, 1, '2024-05-07', 1, '上半天'],
    ['an event brings ten days', { amount: 10 }, 4, '2024-05-16', 10, undefined],
  ] as const)('%s', (_, fields, timeLengthType, end, naturalDays, inOneDay) => {
    const request = privateLeaveRequest({ type, startDate: '2024-05-06', ...fields });
    expect(request).toMatchObject({ tmTypeId: 420, workDays: fields.amount, naturalDays });
    expect(request.leave).toMatchObject({ timeLengthType, dateTo: midnight(end), partialDaysType: 0 });
    expect(lengthInOneDay({ ...request.leave })?.title).toBe(inOneDay);
    expect(getDate(lastDayOf({ ...request.leave }))).toBe(getDate(dayjs(end).subtract(1, 'day')));
  });

  test('one asked for in China ends on the same day for who reads it abroad', () => {
    expect(lastDayOf({ dateFrom: '2024-05-06', dateTo: '2024-05-15T16:00:00.000Z' })).toBe('2024-05-15');
  });

  test('one without an end can be read', () => {
    const leave = JSON.parse('{"dateFrom":"2024-05-06","dateTo":null}');
    expect(getDate(lastDayOf(leave))).toBeNull();
  });

  test('several days end on the day that was chosen, whatever the service counts', () => {
    const days = { startDate: '2024-05-06', endDate: '2024-05-08', amount: 2.5 };
    const request = privateLeaveRequest({ type, timeLength: 'days', leaveDays: [1, 0], ...days });
    expect(request).toMatchObject({ workDays: 2.5, naturalDays: 2 });
    expect(request.leave).toEqual({
      dateFrom: '2024-05-06',
      dateTo: '2024-05-08',
      timeLengthType: 4,
      partialDaysType: 1,
      partialDayHours: null,
      halfDay: 1,
    });
  });

  test('natural days are told from working days', () => {
    expect(withUnit(type)(0.5)).toBe('0.5个工作日');
    expect(withUnit({ ...type, unit_id: 5 })(10)).toBe('10个自然日');
  });
});

test.each([
  ['2024-05-06', null, 3],
  ['2024-05-06', [1, 4], 1],
  ['2024-05-06', [2, 0], 2],
  ['2024-05-06', [2, 3], 3],
  ['2024-05-06', [4, 4], 3],
  ['2024-05-08', [1, 4], 4],
] as const)('a leave on duty until %s with partial days %j counts as length %i', (end, choice, length) => {
  expect(dutyLengthType('2024-05-06', end, partialDaysOf(choice && [...choice]))).toBe(length);
});

describe('days off exchanged for days of work', () => {
  const exchange = (
    startWorkDate: string,
    endWorkDate: string,
    startRestDate: string,
    endRestDate: string,
  ) => ({
    startWorkDate: `2024-05-${startWorkDate}`,
    endWorkDate: `2024-05-${endWorkDate}`,
    startRestDate: `2024-05-${startRestDate}`,
    endRestDate: `2024-05-${endRestDate}`,
  });

  test.each([
    [['06', '07', '11', '12'], undefined],
    [['08', '08', '06', '06'], undefined],
    [['06', '07', '07', '08'], '休息时间段与工作时间段有重合'],
    [['06', '07', '07', '09'], '休息天数和工作天数不等'],
    [['07', '06', '09', '08'], '工作时间填写不正确'],
    [['06', '07', '09', '08'], '休息时间填写不正确'],
  ])('%j: %s', (days, fault) => {
    const [from, to, restFrom, restTo] = days as [string, string, string, string];
    expect(exchangeFault(exchange(from, to, restFrom, restTo))).toBe(fault);
  });

  test('the days to work lie ahead, in their order', () => {
    expect(daysToWork(exchange('06', '07', '11', '12'))).toBe(2);
    expect(daysToWork(exchange('05', '07', '11', '12'))).toBeNull();
    expect(daysToWork(exchange('07', '06', '11', '12'))).toBeNull();
    expect(daysToWork({ startWorkDate: '2024-05-06' })).toBeUndefined();
  });
});

test('a name that stands for a day off is no shift to change to', () => {
  const shift = (id: number, shiftName: string, offShift = 0) => ({ id, shiftName, offShift });
  const schedule = {
    objectId: 7,
    shifts: [shift(1, '休', 1), shift(2, '早'), shift(3, '休'), shift(4, '早')],
  };
  expect(shiftsOffered({ schedule })).toEqual([{ ...shift(2, '早'), scheduleObjectId: 7 }]);
  expect(shiftsOffered(null)).toEqual([]);
});
