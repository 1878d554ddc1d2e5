import { expect, test } from 'vitest';
import * as records from '../records';

test('texts and lists', () => {
  expect(records.getEllipsisFilename('a-very-long-file-name.pdf')).toBe('a-very-lon...e-name.pdf');
  expect(records.getEllipsisFilename('twelve-chars', 11)).toBe('twelv...chars');
  expect([records.trim(' a '), records.trim('   '), records.trim('')]).toEqual(['a', '', null]);
  expect(records.sort('n', [{ n: 2 }, 'text', { n: 0 }, {}, { n: 1 }])).toEqual([
    {},
    { n: 0 },
    { n: 1 },
    { n: 2 },
  ]);
  expect(() => records.sort('n', [{ n: 2 }, { n: 'a' }])).toThrow('unsupported datatype');
  const rows = [
    { a: 1, b: 1 },
    { a: 2, b: 1 },
    { a: 1, b: 2 },
  ];
  expect(records.orderBy(rows, ['a', 'b'], 'DESC')).toEqual([rows[1], rows[2], rows[0]]);
});
