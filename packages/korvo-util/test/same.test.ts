import { expect, test } from 'vitest';
import { isSame } from '../lib';

const ADDRESS = { city: { id: 36, name: '苏州' }, lines: ['干将路', '1号'] };

test.each<[one: unknown, other: unknown, same: boolean]>([
  [36, '36', true],
  [null, '', true],
  [undefined, [], true],
  [0, '', false],
  [null, 'null', false],
  [{ id: 1 }, { id: 1, name: null }, true],
  [{ id: 1 }, '[object Object]', false],
  [ADDRESS, { lines: ['干将路', '1号'], city: { name: '苏州', id: '36' } }, true],
  [ADDRESS, { ...ADDRESS, lines: ['1号', '干将路'] }, false],
  [[{ pid: 1 }], [{ pid: 1 }, { pid: 2 }], false],
])('%j and %j say the same: %s', (one, other, same) => {
  expect([isSame(one, other), isSame(other, one)]).toEqual([same, same]);
});
