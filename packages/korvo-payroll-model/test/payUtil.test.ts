import { expect, test } from 'vitest';
import { fakeService } from '../../test/fakeService';
import { checkSession } from '../lib/payUtil';
import * as regex from '../lib/regexConstants';

test.each([
  [
    regex.REGEX_Date,
    ['2020-7-31', '20/07/31', '2020.7.1', '2020年7月31日'],
    ['2020-7/31', '2020-7', '20年7月31日'],
  ],
  [regex.REGEX_CURRENTY, ['-12', '1,234,567.89', '0.123456789'], ['12,34', '1.', '0.1234567890', '+1']],
  [regex.REGEX_NUMERIC, ['12', 'a1b', '0.5'], ['5', 'ab', '']],
  [regex.REGEX_NEGATIVE_NUMERIC, ['-1', '-0.05', '-10'], ['-0', '-0.00', '1', '-']],
  [regex.REGEX_INT, ['0', '+12'], ['-1', '1.5', '']],
  [regex.REGEX_LINE_BREAK, ['a\r\nb'], ['a b']],
  [regex.REGEX_HTTPS_URL, ['https://me@a-b.com:80/c/d?e=f#g', 'a.com'], ['a.com ', '']],
  [regex.REGEX_CONTENT_TYPE_JSON, ['application/stream+json;charset=UTF-8'], ['application/json']],
])('%s finds what it should', (pattern, matching, others) => {
  expect(matching.filter((text) => !pattern.test(text))).toEqual([]);
  expect(others.filter((text) => pattern.test(text))).toEqual([]);
});

test('texts are trimmed line by line, and snake case becomes camel case', () => {
  expect(' a b \n c '.replace(regex.REGEX_SPACE, '')).toBe('a b\nc');
  expect('pay_net_pay'.replace(regex.REGEX_UNDER_LINE, (_, letter) => letter.toUpperCase())).toBe(
    'payNetPay',
  );
});

test('an ended session signs the user out', () => {
  const { stored } = fakeService();
  stored.set('sessionId', 's');
  const types: string[] = [];
  const put = ({ type }: { type: string }) => types.push(type);
  checkSession('2000', put);
  expect([types, stored.size]).toEqual([[], 1]);
  checkSession('4000', put);
  expect([types, stored.size]).toEqual([['user/clear'], 0]);
});
