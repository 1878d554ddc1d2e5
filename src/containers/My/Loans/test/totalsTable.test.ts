import { expect, test } from 'vitest';
import { totalsTable } from '../totalsTable';

const heading = (name: string) => ({ name, isHeader: true });

test.each([
  [
    'headings alone',
    [
      [heading('类型'), heading('金额')],
      [heading('合计'), { name: '5' }],
    ],
    ['类型', '金额'],
    ['合计5'],
  ],
  ['a heading and a value', [[heading('金额'), { name: '5' }], [{ name: '6' }]], ['金额'], ['5', '6']],
  ['nothing', undefined, [], []],
])('a first row of %s', (_, rows, head, body) => {
  const table = totalsTable({ tables: [{ rows: rows?.map((fields) => ({ fields })) }, { rows: [] }] });
  expect(table.head.map(({ name }) => name)).toEqual(head);
  expect(table.body.map((cells) => cells.map(({ name }) => name).join(''))).toEqual(body);
});
