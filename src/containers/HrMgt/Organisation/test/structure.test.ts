import { expect, test } from 'vitest';
import { whyNotBelow, whyNotRemoved } from '../Tree/structure';

const [company, development, platform, finance] = [
  { objectId: 1, parentObjectId: null },
  { objectId: '2', parentObjectId: 1 },
  { objectId: 3, parentObjectId: 2 },
  { objectId: 4, parentObjectId: 1 },
];
const units = [company, development, platform, finance];

test.each([
  ['another unit', 4, undefined],
  ['itself', 2, '不能移到自己下面'],
  ['a unit below it', '3', '不能移到自己的下级部门下面'],
  ['one that has left the tree', 9, '该部门已从架构中删除，不能作为上级部门'],
])('a unit is asked to go below %s', (_, parentId, fault) => {
  expect(whyNotBelow(units, development, parentId)).toBe(fault);
});

test('a unit leaves the tree only when nothing stands below it', () => {
  expect(whyNotRemoved(units, development)).toBe('请先移走或删除它的下级部门');
  expect(whyNotRemoved(units, platform)).toBeUndefined();
});
