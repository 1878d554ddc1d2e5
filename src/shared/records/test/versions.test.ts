import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { sortedByToday } from '../versions';

beforeAll(() => void vi.setSystemTime('2026-12-31T09:00:00'));
afterAll(() => void vi.useRealTimers());

/** By the days between which each is in force. */
const versions = (...periods: [from: string, to?: string][]) =>
  periods.map(([dateFrom, dateTo]) => ({ dateFrom, dateTo }));

const [FIRST, OLD, NOW, RAISE] = versions(
  ['2015-01-01', '2019-12-31'],
  ['2020-01-01', '2025-12-31'],
  ['2026-01-01', '2027-01-31'],
  ['2027-02-01'],
);

test.each([
  ['a raise that is yet to come', [RAISE, NOW, OLD], { inForce: [NOW], ahead: [RAISE], past: [OLD] }],
  [
    'the last version, which will end, in a list that begins with the oldest',
    [FIRST, OLD, NOW],
    { inForce: [NOW], ahead: [], past: [OLD, FIRST] },
  ],
  [
    'a former version that was added with today as its last day',
    versions(['2026-06-01', '2026-12-31'], ['2019-05-01']),
    { inForce: versions(['2019-05-01']), ahead: [], past: versions(['2026-06-01', '2026-12-31']) },
  ],
  [
    'the newer one of two that were never ended',
    versions(['2019-05-01'], ['2024-01-01']),
    { inForce: versions(['2024-01-01'], ['2019-05-01']), ahead: [], past: [] },
  ],
])('what is in force today: %s', (_, all, sorted) => expect(sortedByToday(all)).toEqual(sorted));
