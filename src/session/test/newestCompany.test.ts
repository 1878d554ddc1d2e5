import { expect, test } from 'vitest';
import { newestCompany } from '../newestCompany';

test('the company that was registered last is the newest, wherever it stands', () => {
  const companies = ['2019-06-01 09:00:00', '2024-05-01 09:00:00', undefined, '2020-01-01 09:00:00'].map(
    (regTime, id) => ({ id: String(id), name: '', regTime }),
  );
  expect(newestCompany(companies)?.id).toBe('1');
  expect(newestCompany(null)).toBeUndefined();
});
