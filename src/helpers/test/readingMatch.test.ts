import { expect, test } from 'vitest';
import { readingMatch } from '../readingMatch';

const LONG = '重行长乐单曾'.repeat(20);
const names = ['张三', '张珊珊', '单雄信', '吕布', 'Tom 李', LONG];
const find = readingMatch(
  names.map((fullname) => ({ fullname })),
  ({ fullname }) => fullname,
);

test.each([
  ['', names],
  ['  ', names],
  ['珊', ['张珊珊']],
  ['tom', ['Tom 李']],
  ['zs', ['张三', '张珊珊']],
  ['S', ['张三', '张珊珊', '单雄信', LONG]],
  ['zhang', ['张三', '张珊珊']],
  ['zhangsan', ['张三']],
  ['zhang\u2006san', ['张三']],
  ["tom'li", ['Tom 李']],
  ['san', []],
  ['shanx', ['单雄信']],
  ['danxiongx', ['单雄信']],
  ['lvb', ['吕布']],
  ['csclx', []],
  [`${'chonghangzhangyueshanzeng'.repeat(19)}zhong`, [LONG]],
  ['zxcldz'.repeat(20), [LONG]],
  [`${'zxcldz'.repeat(20)}q`, []],
])('%s finds the names that contain it, or are read so', (text, found) => {
  expect(find(text).map(({ fullname }) => fullname)).toEqual(found);
});
