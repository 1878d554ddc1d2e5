import { expect, test } from 'vitest';
import { orgRows, withThoseAbove } from '../orgRows';

const unit = (objectId: unknown, parentObjectId: unknown, objectName: string) =>
  ({ objectId, parentObjectId, objectName }) as never;

test.each([
  [
    'under the one that it belongs to',
    [
      unit(3, '1', '财务'),
      unit(1, null, '公司'),
      unit(4, 2, '平台'),
      unit('2', 1, '研发'),
      unit(undefined, 2, '筹备中'),
    ],
    '0公司 1财务 1研发 2平台 2筹备中',
  ],
  [
    'though the top does not lead to it',
    [unit(1, null, '公司'), unit(2, 9, '孤立'), unit(3, 4, '甲'), unit(4, 3, '乙'), unit(5, 5, '自身')],
    '0公司 0孤立 0甲 1乙 0自身',
  ],
])('every unit stands once, %s', (_, units, rows) => {
  const shown = orgRows(units).map(({ unit, level }) => level + String(unit.objectName));
  expect(shown.join(' ')).toBe(rows);
});

test('a closed unit hides all that is below it', () => {
  const units = [unit(1, null, '公司'), unit(2, 1, '研发'), unit(3, 2, '平台'), unit(4, 1, '财务')];
  const rows = orgRows(units, (id) => id === '2').map(({ unit, hasUnitsBelow }) => [
    unit.objectName,
    hasUnitsBelow,
  ]);
  expect(rows).toEqual([
    ['公司', true],
    ['研发', true],
    ['财务', false],
  ]);
});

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
