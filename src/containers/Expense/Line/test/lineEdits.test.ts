import type { ExpenseType } from '@vorund/korvo-exp-model/lib/records/expenseType';
import { expect, test } from 'vitest';
import { completeDetail, offeredTypes, updateDetail, withDistance } from '../lineEdits';

const TYPES: ExpenseType[] = [
  { id: 2000, entryCols: [{ colName: 'hotel_nights', enabled: 1 }] },
  { id: 4010, entryCols: [{ colName: 'incurred_date', enabled: 1 }] },
  { id: 5010, disabled: 1 },
];

test('a line is offered the types that no other line of the report has', () => {
  const lines = [{ detail: { expTypeId: '2000' } }, { detail: { expTypeId: 4010 } }];
  expect(offeredTypes(TYPES, lines)).toEqual([]);
  expect(offeredTypes(TYPES, lines, 4010)).toEqual([4010]);
  expect(offeredTypes(TYPES, lines.slice(1))).toEqual([2000]);
});

test('an expense that became another keeps its places in a draft, but not its days and counts', () => {
  const stay = {
    expTypeId: 2000,
    startTime: '2024-05-01',
    toCityId: '320100',
    hotelNights: '3',
    kilometers: 12,
    grossAmount: '20.5',
  };
  expect(withDistance(completeDetail(stay, TYPES, { isDraft: true }))).toMatchObject({
    hotelNights: 3,
    hotelRoomNumber: 1,
    kilometers: null,
  });
  expect(withDistance({ kilometers: '12' }).kilometers).toBe(12);
  const taxi = { ...stay, expTypeId: 4010, incurredDate: '2024-05-02T00:00:00Z' };
  const kept = {
    expTypeId: 4010,
    grossAmount: '20.50',
    incurredDate: '2024-05-02',
    hotelNights: 1,
    hotelRoomNumber: 1,
  };
  expect(completeDetail(taxi, TYPES, { isDraft: true })).toEqual({ ...kept, toCityId: '320100' });
  expect(completeDetail(taxi, TYPES, { isDraft: false })).toEqual(kept);
});

test('another type keeps no class of the former one, which comes back with it', () => {
  const flight = { expTypeId: 1010, serviceGradeId: '31', serviceGradeName: '经济舱', comment: '联调' };
  const train = updateDetail(flight, { expTypeId: 1011 });
  expect(completeDetail(train, TYPES, { isDraft: true })).not.toHaveProperty('serviceGradeId', '31');
  expect(updateDetail({ ...train, comment: '' }, { expTypeId: 1010 })).toEqual({ ...flight, comment: '' });
});
