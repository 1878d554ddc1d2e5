import { expect, test } from 'vitest';
import { sectionLetter } from '../sectionLetter';

test.each([
  ['张三', 'Z'],
  ['刘备', 'L'],
  ['荣国', 'R'],
  ['单雄信', 'S'],
  ['曾巩', 'Z'],
  ['𠮷野', 'Z'],
  ['tom', 'T'],
  ['7号', '#'],
  ['', '#'],
])('%s is listed under %s', (name, letter) => {
  expect(sectionLetter(name)).toBe(letter);
});
