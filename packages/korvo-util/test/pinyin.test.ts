import { expect, test } from 'vitest';
import { sortByPinyin } from '../lib';

test('names stand in the order of their reading, and records without a name come last', () => {
  const people = ['王五', null, '李四', '', '张三', undefined, '阿宝', '陈一'].map((name) => ({ name }));
  expect(sortByPinyin(people, 'name')).toBe(people);
  expect(people.map(({ name }) => name || 'nobody')).toEqual([
    ...['阿宝', '陈一', '李四', '王五', '张三'],
    ...['nobody', 'nobody', 'nobody'],
  ]);
});
