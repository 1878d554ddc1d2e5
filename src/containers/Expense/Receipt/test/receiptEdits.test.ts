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
const stay = {
  ...HOTEL,
  hotelNights: 2,
  serviceGradeId: '72',
  serviceGradeName: '三星级',
  comment: '靠近客户',
};
const hotel: Receipt = { head: { id: 7, ...HOTEL, amount: 796 }, lines: [{ ...stay, amount: 796 }] };
const taxiAndHotel: Receipt = {
  ...addLine(taxi),
  lines: [taxi.lines?.[0] ?? {}, { ...stay, amount: 20.3 }],
};

describe('a receipt that a person corrects', () => {
  test('of another type has all that this asks for, and nothing else of the former', () => {
    expect(completeReceipt(updateHead(hotel, TAXI), TYPES)).toEqual({
      head: { id: 7, ...TAXI, amount: '796.00' },
      lines: [{ ...TAXI, amount: '796.00', comment: '靠近客户' }],
    });
    expect(updateHead(taxi, { expTypeId: '4010', receiptNo: '002' }).lines).toEqual(taxi.lines);
  });

  test.each([
    ['the whole receipt', hotel, updateHead, [TAXI, HOTEL]],
    ['a line', taxiAndHotel, (receipt: Receipt, type: object) => updateLine(receipt, 1, type), [TAXI, HOTEL]],
    ['what is told line by line', taxiAndHotel, updateHead, [HOTEL, COMPOUND]],
  ])('loses nothing to a slip in the type of %s', (_, receipt, update, types) => {
    expect(types.reduce(update, receipt)).toEqual(receipt);
  });

  test('is told line by line, until one line is left', () => {
    const split = addLine(taxi);
    expect(split).toMatchObject({ head: COMPOUND, lines: [{ amount: '46.50' }, { amount: 0 }] });
    expect(updateHead(taxi, COMPOUND)).toEqual(split);
    expect(updateHead(split, COMPOUND)).toEqual(split);
    expect(deleteLine(taxiAndHotel, 0)).toMatchObject({ head: HOTEL, lines: [{ amount: 20.3 }] });
  });

  test('has the whole amount in one line where one type is for all, and keeps what is corrected there', () => {
    const whole = updateHead(taxiAndHotel, TAXI);
    expect(completeReceipt(whole, TYPES)).toMatchObject({
      head: { ...TAXI, amount: '66.80' },
      lines: [{ ...TAXI, amount: '66.80', comment: '去机场' }],
    });
    const corrected = updateLine(whole, 0, { amount: '60' });
    expect(updateHead(corrected, COMPOUND).lines).toMatchObject([{ amount: '60' }, { amount: 0 }]);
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
