import { expect, test } from 'vitest';
import { withThoseAbove } from '../useUnitSearch';

test('a unit that is found stands under those above it, in the order of the tree', () => {
  const [company, sales, south, north, ring] = [
    { objectId: 1, parentObjectId: null },
    { objectId: 2, parentObjectId: '1' },
    { objectId: 3, parentObjectId: 2 },
    { objectId: 4, parentObjectId: 2 },
    { objectId: 5, parentObjectId: 5 },
  ];
  expect(withThoseAbove([company, sales, south, north, ring], [ring, north])).toEqual([
    company,
    sales,
    north,
    ring,
  ]);
});
