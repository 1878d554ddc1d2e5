import type { EntryColumn, ExpenseType } from '@vorund/korvo-exp-model/lib/records/expenseType';
import type { Receipt } from '@vorund/korvo-exp-model/lib/records/receipt';
import { describe, expect, test } from 'vitest';
import { gradesOf, startOn } from '../../Entries/entries';
import {
  addLine,
  completeReceipt,
  deleteLine,
  openedReceipt,
  totalOf,
  updateHead,
  updateLine,
} from '../receiptEdits';

const shown = (colName: EntryColumn['colName'], more?: Partial<EntryColumn>) => ({
  colName,
  enabled: 1,
  ...more,
});

const TYPES: ExpenseType[] = [
  { id: 4010, name: '出租车', entryCols: [shown('comment', { defaultValue: '市内' })] },
  {
    id: 2000,
    name: '住宿费',
    entryCols: [
      shown('start_time'),
      shown('end_time'),
      shown('incurred_region_id', { defaultValue: '320500', defaultValueName: '苏州市' }),
      shown('hotel_nights'),
      shown('hotel_room_number', { hide: 1 }),
    ],
  },
];
const TAXI = { expTypeId: 4010, expTypeName: '出租车' };
const HOTEL = { expTypeId: 2000, expTypeName: '住宿费' };
const COMPOUND = { expTypeId: -1, expTypeName: '(明细)' };

const taxi: Receipt = {
  head: { id: 7, receiptNo: '001', ...TAXI, amount: 46 },
  lines: [{ ...TAXI, amount: '46.50', comment: '去机场' }],
};
const taxiAndHotel: Receipt = {
  ...addLine(taxi),
  lines: [taxi.lines?.[0] ?? {}, { ...HOTEL, amount: 20.3 }],
};

describe('a receipt that a person corrects', () => {
  test('takes another type with its whole amount, and keeps what the type does not touch', () => {
    expect(updateHead(taxi, HOTEL)).toEqual({
      head: { id: 7, receiptNo: '001', ...HOTEL, amount: 46 },
      lines: [{ ...HOTEL, amount: 46.5 }],
    });
    expect(updateHead(taxi, { expTypeId: '4010', receiptNo: '002' }).lines).toEqual(taxi.lines);
  });

  test('is told line by line, until one line is left', () => {
    const split = addLine(taxi);
    expect(split).toMatchObject({ head: COMPOUND, lines: [{ amount: '46.50' }, { amount: 0 }] });
    expect(updateHead(taxi, COMPOUND)).toEqual(split);
    expect(updateHead(split, COMPOUND)).toEqual(split);
    expect(deleteLine(taxiAndHotel, 0)).toMatchObject({ head: HOTEL, lines: [{ amount: 20.3 }] });
  });

  test('without lines is a line of its own type, which is not lost', () => {
    const bare = { head: { ...TAXI, amount: 46 } };
    expect(addLine(bare).lines).toEqual([{ ...TAXI, amount: 46 }, { amount: 0 }]);
    expect(completeReceipt(updateLine(bare, 0, { amount: '50' }), TYPES)).toMatchObject({
      head: { ...TAXI, amount: '50.00' },
      lines: [{ ...TAXI, amount: '50.00' }],
    });
  });

  test('is opened with amounts that count as numbers, and as what its lines are for', () => {
    const unread = { head: { expTypeId: -1, expTypeName: '（明细）', amount: '0.00' } };
    expect(openedReceipt(unread)).toMatchObject({ head: { expTypeId: null }, lines: [{ amount: 0 }] });
    expect(openedReceipt(taxi)).toMatchObject({ head: TAXI, lines: [{ amount: 46.5 }] });
  });

  test('has a line begin anew with another type, but not with its first', () => {
    const lines = (patch: object) => updateLine(taxi, 0, patch).lines;
    expect(lines(HOTEL)).toEqual([{ ...HOTEL, amount: 0 }]);
    expect(lines({ amount: '12.3' })).toEqual([{ ...TAXI, amount: '12.3', comment: '去机场' }]);
    const typed = updateLine(addLine(taxi), 1, { amount: '20' });
    expect(updateLine(typed, 1, HOTEL).lines?.[1]).toEqual({ ...HOTEL, amount: '20' });
  });

  test('adds up without losing a cent', () => {
    expect(totalOf({ lines: [{ amount: 10.1 }, { amount: '20.2' }, {}] })).toBe('30.30');
  });
});

describe('what is saved of a receipt', () => {
  test('has what the form showed: the defaults of the type, a last day, at least one night', () => {
    const stay = { ...HOTEL, amount: '300', startTime: '2024-05-01', hotelNights: '0' };
    const { head, lines } = completeReceipt({ head: { id: 7 }, lines: [stay] }, TYPES);
    const filled = { endTime: '2024-05-01', hotelNights: 1 };
    expect(lines).toEqual([
      { ...stay, ...filled, amount: '300.00', regionId: '320500', regionName: '苏州市' },
    ]);
    expect(head).toEqual({ id: 7, ...HOTEL, ...filled, amount: '300.00' });
    const longer = { ...stay, startTime: '2024-05-01T00:00:00Z', endTime: '2024-05-04' };
    expect(completeReceipt({ lines: [longer] }, TYPES).lines).toMatchObject([
      { startTime: '2024-05-01', hotelNights: 3 },
    ]);
  });

  test('names several lines in the service’s way, with their sum', () => {
    expect(completeReceipt(taxiAndHotel, TYPES).head).toMatchObject({
      expTypeId: -1,
      expTypeName: '（明细）',
      amount: '66.80',
    });
  });
});

test.each([
  ['an end that is missing follows', {}, '2024-05-10'],
  ['so does an earlier one', { endTime: '2024-05-08' }, '2024-05-10'],
  ['a later one stays', { endTime: '2024-05-12' }, '2024-05-12'],
  [
    'that of a single day goes back with it',
    { startTime: '2025-05-10', endTime: '2025-05-10' },
    '2024-05-10',
  ],
  ['that of a stay is its own', { endTime: '2024-05-08', facilityTypeId: '9' }, undefined],
  ['also where only the type tells of it', { endTime: '2024-05-08', expTypeId: 2000 }, undefined],
])('when a receipt starts on another day, %s', (_, entries, endTime) => {
  expect(startOn(entries, '2024-05-10').endTime).toBe(endTime);
});

test('a type offers the classes of its own means of travel, or all', () => {
  expect([gradesOf(1010), gradesOf('1010'), gradesOf(4010)]).toEqual([
    ['31', '32', '33'],
    ['31', '32', '33'],
    undefined,
  ]);
});
