import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import * as dates from '../dates';
import { aliasDateFrom, prettyChatListTimestamp, prettyMessageTimestamp, prettyTime } from '../prettyTime';

beforeAll(() => vi.useFakeTimers({ now: new Date(2021, 2, 31, 12, 0, 0) }));
afterAll(() => vi.useRealTimers());

test.each([
  ['2021-03-31 11:59:30', '刚刚', '刚刚', '刚刚'],
  ['2021-03-31 11:58:59', '今天', '11:58', '11:58'],
  ['2021-03-31 12:00:05', '今天', '12:00', '12:00'],
  ['2021-03-30 23:59:59', '昨天', '昨天', '昨天 23:59'],
  ['2021-03-29 08:05:00', '前天', '前天', '前天 08:05'],
  ['2021-03-02 08:05:00', '2日', '03-02', '03-02 08:05'],
  ['2021-02-03 08:05:00', '2月3日', '02-03', '02-03 08:05'],
  ['2020-03-31 08:05:00', '20年3月31日', '2020-03-31', '2020-03-31 08:05'],
  ['no date', '', '', ''],
  [undefined, '', '', ''],
])('%s in a list, among conversations and over a message', (timestamp, time, chat, message) => {
  expect([
    prettyTime(timestamp),
    prettyChatListTimestamp(timestamp),
    prettyMessageTimestamp(timestamp),
  ]).toEqual([time, chat, message]);
});

test.each([
  ['2021-04-01', '明天', '明天'],
  ['2021-03-31', '今天', '今天'],
  ['2021-03-30', '昨天', '昨天'],
  ['2021-03-27', '27日', '星期六'],
  ['2021-03-01', '01日', '03月01日'],
  ['2021-02-28', '02月28日', '02月28日'],
  ['2020-03-31', '20年03月31日', '2020年03月31日'],
  [null, '-', '-'],
])('%s as a day, and as a day of the week', (date, day, week) => {
  expect(dates.getDateAlias(date, undefined, '-')).toBe(day);
  expect(dates.getDateWeekAlias(date, undefined, '-')).toBe(week);
});

test('dates', () => {
  expect(dates.getToday().format('YYYY-MM-DD HH:mm:ss.SSS')).toBe('2021-03-31 00:00:00.000');
  expect([dates.getOneMonthAgo(), dates.getThreeMonthAgo(), dates.getOneYearAgo()]).toEqual([
    '2021-02-28',
    '2020-12-31',
    '2020-03-31',
  ]);
  expect([dates.getMonthStart('2020-02-10'), dates.getMonthEnd('2020-02-10')]).toEqual([
    '2020-02-01',
    '2020-02-29',
  ]);
  expect([dates.getDateFrom(), dates.getDateTo(''), dates.getDate()]).toEqual([
    '1970-01-01',
    '9998-12-31',
    null,
  ]);
  expect(dates.getDateDuration('2021-03-31 23:00', '2021-03-30 01:00')).toBe(-1);
  expect(['2021-03-31 23:00', '2021-04-01', null].map(dates.isAhead)).toEqual([false, true, false]);
  expect(['2021-03-01', '2021-02-28', '2030-01-01', null].map(dates.within30Days)).toEqual([
    true,
    false,
    true,
    true,
  ]);
  expect([aliasDateFrom('1970-01-01 08:00:00'), aliasDateFrom('2020-01-02')]).toEqual(['自始', '2020-01-02']);
});

test('on a phone in America days stay the same, and lists end with the day in China', () => {
  vi.stubEnv('TZ', 'America/Los_Angeles');
  vi.setSystemTime('2020-12-31T23:30:00Z');
  expect([dates.today(), dates.lastDay()]).toEqual(['2020-12-31', '2021-01-01']);
  const kept = ['2021-01-01 07:30:00', '2020-12-31 15:30:00', '2020-12-30', undefined];
  expect(kept.map(dates.getPastDateAlias)).toEqual(['今天', '今天', '昨天', '']);
  vi.setSystemTime('2020-12-31T15:30:00Z');
  expect(dates.lastDay()).toBe('2020-12-31');
  expect(new Date('2021-05-06T00:00:00.000Z').getDate()).toBe(5);
  expect(dates.getDate('2021-05-06T00:00:00.000Z')).toBe('2021-05-06');
  expect(dates.getDate('2021-05-06T01:00:00.000Z')).toBe('2021-05-05');
  vi.unstubAllEnvs();
});
