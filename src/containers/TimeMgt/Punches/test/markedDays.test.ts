import { expect, test, vi } from 'vitest';
import { dayOf, markedDays, timeOf } from '../markedDays';

const punch = (punchTime: string, tmTypeId: number) => ({
  id: punchTime,
  punchTime,
  tmTypeId,
  tmTypeName: tmTypeId === 410 ? '病假' : '上班',
});

test('a day has a dot for each record that is not as usual', () => {
  const marks = markedDays(
    [
      punch('2020-06-01 09:00:00', 100),
      punch('2020-06-02 09:00:00', 410),
      punch('2020-06-02 13:00:00', 410),
      punch('2020-06-02 18:00:00', 700),
    ],
    '2020-06-01',
  );
  expect(marks['2020-06-01']).toMatchObject({ dots: [], selected: true, accessibilityLabel: '已选中' });
  expect(marks['2020-06-02']).toMatchObject({
    dots: [{ key: 'leave 0' }, { key: 'leave 1' }],
    accessibilityLabel: '病假，病假',
  });
  expect(marks['2020-06-02']).not.toHaveProperty('selected');
  expect(Object.keys(markedDays([], '2020-06-03'))).toEqual(['2020-06-03']);
});

test('a punch told in universal time counts on its own day', () => {
  vi.stubEnv('TZ', 'Asia/Shanghai');
  expect(timeOf({ id: 1, punchTime: '2020-06-01T23:50:00.000Z' }, 'YYYY-MM-DD HH:mm')).toBe(
    '2020-06-02 07:50',
  );
  vi.unstubAllEnvs();
});

test('a record whose time is unknown belongs to no day', () => {
  expect(dayOf({ id: 1, punchTime: null as never })).toBe('');
});
