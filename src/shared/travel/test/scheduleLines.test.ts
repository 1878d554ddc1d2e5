import { describe, expect, test } from 'vitest';
import { completeScheduleLines, endOn, startOn } from '../scheduleLines';

const RAILWAY = { facilityTypeId: '1' };
const HOTEL = { facilityTypeId: '9', startTime: '2024-05-01' };
const NANJING = { fromCityId: '320100', fromCityName: '南京市' };
const SUZHOU = { fromCityId: '320500', fromCityName: '苏州市' };
const JIANGSU = { fromCityId: '320000', fromCityName: '江苏省' };

const province = { provinceId: '320000', provinceName: '江苏省' };
const company = { regionResult: { ...province, cityId: '320500', cityName: '苏州市' } };

describe('what is sent of a schedule line', () => {
  test.each([
    ['a stay without nights has those between its days', { ...HOTEL, endTime: '2024-05-03' }, 2],
    ['so has one with none', { ...HOTEL, endTime: '2024-05-03', hotelNight: '0' }, 2],
    ['a day room has none', { ...HOTEL, endTime: '2024-05-01' }, 0],
    ['a stay without an end is one night', HOTEL, 1],
    ['nights that are set stay', { ...HOTEL, endTime: '2024-05-03', hotelNight: 5 }, 5],
    ['a leg from the default city has no nights', { ...RAILWAY, hotelNight: 3 }, 0],
    ['one from a chosen city keeps them', { ...RAILWAY, ...NANJING, hotelNight: 3 }, 3],
  ])('%s', (_, line, hotelNight) => {
    expect(completeScheduleLines([line], company)).toMatchObject([{ ...line, hotelNight }]);
  });

  test.each([
    ['the company is in a city', company, SUZHOU],
    ['its region has no city', { regionResult: province }, JIANGSU],
    ['it has just a region', { regionId: '320500', regionName: '苏州市' }, SUZHOU],
    ['it has none', undefined, { fromCityId: null, fromCityName: null }],
  ])('a leg sets out from where %s', (_, company, city) => {
    expect(completeScheduleLines([RAILWAY], company)).toMatchObject([city]);
  });
});

test('a leg ends no earlier than it starts, a stay has its end chosen anew and its nights counted', () => {
  const start = '2024-05-10';
  const endOf = (endTime?: string, startTime?: string) =>
    startOn({ ...RAILWAY, startTime, endTime }, start).endTime;
  expect([endOf(), endOf('2024-05-08'), endOf(start), endOf('2024-05-12')]).toEqual([
    start,
    start,
    start,
    '2024-05-12',
  ]);
  // A single day that slipped into the next year comes back whole.
  expect(endOf('2025-05-10', '2025-05-10')).toBe(start);
  expect(startOn({ ...HOTEL, endTime: '2024-05-12' }, start)).toEqual({ startTime: start, endTime: null });
  expect(endOn({ ...HOTEL, startTime: start }, '2024-05-13')).toEqual({
    endTime: '2024-05-13',
    hotelNight: 3,
  });
});
