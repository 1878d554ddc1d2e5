import { expect, test } from 'vitest';
import { whyNotBelow, whyNotMoved, whyNotRemoved, withLostUnits, withMoves } from '../Tree/structure';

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

/** As "unit<parent", without the parent's name at the top. */
const tree = (written: string) =>
  written.split(' ').map((unit) => {
    const [objectId, parentObjectId] = unit.split('<');
    return { objectId, objectName: objectId, parentObjectId };
  });

test.each([
  ['nobody', 'A B<A C<A D<A', 'A B<A C<B L<A', undefined],
  ['a colleague who moved, added and took out others', 'A B<A C<A E<B', 'A B<A C<B E<B L<A', undefined],
  ['a colleague who took the same out, and added what was left out', 'A B<A L<B', 'A B<A L<B', undefined],
  [
    'a colleague who moved them the other way round',
    'A B<C C<A',
    'A B<C C<B L<A',
    'C不能移到自己的下级部门下面',
  ],
  [
    'a colleague who took out what is above now',
    'A C<A',
    'A C<B L<A',
    'C该部门已从架构中删除，不能作为上级部门',
  ],
  [
    'a colleague who moved one below what is gone now',
    'A B<D C<A D<A',
    'A B<D C<B L<A',
    'B该部门已从架构中删除，不能作为上级部门',
  ],
])('moves are made in the tree that is there after %s', (_, newest, expected, fault) => {
  const [top, ...others] = tree(newest);
  const nodes = [{ ...top, depth: 1 }, ...others];
  // One unit has been moved below another, and one taken out.
  const moves = new Map([
    ['C', 'B'],
    ['D', null],
  ]);
  const moved = withMoves(withLostUnits({ nodes }, [{ orgId: 'L', name: 'L' }]), moves);
  expect(moved).toMatchObject(tree(expected));
  expect(whyNotMoved(moved, moves)).toBe(fault);
});
