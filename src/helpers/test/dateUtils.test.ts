import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import * as dateUtils from '../dateUtils';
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
  expect(dateUtils.getDateAlias(date, undefined, '-')).toBe(day);
  expect(dateUtils.getDateWeekAlias(date, undefined, '-')).toBe(week);
});

test('dates', () => {
  expect(dateUtils.getToday().format('YYYY-MM-DD HH:mm:ss.SSS')).toBe('2021-03-31 00:00:00.000');
  expect([dateUtils.getOneMonthAgo(), dateUtils.getThreeMonthAgo(), dateUtils.getOneYearAgo()]).toEqual([
    '2021-02-28',
    '2020-12-31',
    '2020-03-31',
  ]);
  expect([dateUtils.getMonthStart('2020-02-10'), dateUtils.getMonthEnd('2020-02-10')]).toEqual([
    '2020-02-01',
    '2020-02-29',
  ]);
  expect([dateUtils.getDateFrom(), dateUtils.getDateTo(''), dateUtils.getDate()]).toEqual([
    '1970-01-01',
    '9998-12-31',
    null,
  ]);
  expect(dateUtils.getDateDuration('2021-03-31 23:00', '2021-03-30 01:00')).toBe(-1);
  expect(['2021-03-01', '2021-02-28', '2030-01-01', null].map(dateUtils.within30Days)).toEqual([
    true,
    false,
    true,
    true,
  ]);
  expect([aliasDateFrom('1970-01-01 08:00:00'), aliasDateFrom('2020-01-02')]).toEqual(['自始', '2020-01-02']);
});

test.each([
  [1234.5, '1234.50', '1,234.50'],
  [-1234567.891, '-1234567.89', '-1,234,567.89'],
  [-123, '-123.00', '-123.00'],
  [1.005, '1.01', '1.01'],
  [-0.001, '0.00', '0.00'],
  ['88.1', '88.10', '88.10'],
  [undefined, '0.00', '0.00'],
])('the amount %s, plain and grouped', (amount, plain, grouped) => {
  expect([dateUtils.getMoney(amount), dateUtils.getMoney(amount, true)]).toEqual([plain, grouped]);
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
  expect(dateUtils.getCapitalizedMoney(amount)).toBe(text);
});

test('texts and lists', () => {
  expect(dateUtils.getPercent(0.1234)).toBe('12.34%');
  expect(dateUtils.getEllipsisFilename('a-very-long-file-name.pdf')).toBe('a-very-lon...e-name.pdf');
  expect(dateUtils.getEllipsisFilename('twelve-chars', 11)).toBe('twelv...chars');
  expect([dateUtils.filepath('/f/1', 's'), dateUtils.filepath('', 's')]).toEqual(['/f/1?sessionId=s', null]);
  expect([dateUtils.trim(' a '), dateUtils.trim('   '), dateUtils.trim('')]).toEqual(['a', '', null]);
  expect(dateUtils.sort('n', [{ n: 2 }, 'text', { n: 0 }, {}, { n: 1 }])).toEqual([
    {},
    { n: 0 },
    { n: 1 },
    { n: 2 },
  ]);
  expect(() => dateUtils.sort('n', [{ n: 2 }, { n: 'a' }])).toThrow('unsupported datatype');
  const rows = [
    { a: 1, b: 1 },
    { a: 2, b: 1 },
    { a: 1, b: 2 },
  ];
  expect(dateUtils.orderBy(rows, ['a', 'b'], 'DESC')).toEqual([rows[1], rows[2], rows[0]]);
});
