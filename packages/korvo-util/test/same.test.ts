import { expect, test } from 'vitest';
import { isSame, isToldAlike } from '../lib';

const ADDRESS = { city: { id: 36, name: '苏州' }, lines: ['干将路', '1号'] };

test.each<[one: unknown, other: unknown, same: boolean]>([
  [36, '36', true],
  [null, '', true],
  [undefined, [], true],
  [0, '', false],
  [null, 'null', false],
  // Somebody has typed a point.
  ['10', '10.', false],
  [{ id: 1 }, { id: 1, name: null }, true],
  [{ id: 1 }, '[object Object]', false],
  [ADDRESS, { lines: ['干将路', '1号'], city: { name: '苏州', id: '36' } }, true],
  [ADDRESS, { ...ADDRESS, lines: ['1号', '干将路'] }, false],
  [[{ pid: 1 }], [{ pid: 1 }, { pid: 2 }], false],
])('%j and %j say the same: %s', (one, other, same) => {
  expect([isSame(one, other), isSame(other, one)]).toEqual([same, same]);
});

test.each<[one: unknown, other: unknown, alike: boolean]>([
  [5000, '5000.00', true],
  ['0.50', 0.5, true],
  ['100', '10', false],
  ['2024-03-01 00:00:00', '2024-03-01', true],
  ['2024-03-01T00:00:00.000Z', '2024-03-01', true],
  ['2024-03-01 09:00', '2024-03-01 18:00', false],
  [[{ amount: 1 }], [{ amount: '1.0', comment: '' }], true],
])('a service that tells %j, and %j the next time, has said the same: %s', (one, other, alike) => {
  expect([isToldAlike(one, other), isToldAlike(other, one)]).toEqual([alike, alike]);
});
