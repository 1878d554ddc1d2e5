import type { PunchPlace } from '@vorund/korvo-time-model/lib/records/workGroup';
import { expect, test } from 'vitest';
import { decodeSearchParam, geoLocText, getLocInfo, judgeIsNormal } from '../punchPlace';

const OFFICE = { lon: 121.5, lat: 31.2 };

/** The office's place, but so many metres to the north. */
const northOfOffice = (metres: number) => ({
  lon: OFFICE.lon,
  lat: OFFICE.lat + (metres / 6378137) * (180 / Math.PI),
});

const placeAt = (geoLoc?: string, ...bbsids: string[]) =>
  ({ geoLoc, wifis: bbsids.map((bbsid) => ({ bbsid })) }) as PunchPlace;
const office = placeAt(geoLocText(OFFICE));
const within300 = { radiusRestrict: 1, radiusMargin: '300' };

test('a place is read back from the text that a punch sends, up to a comma in its address', () => {
  const text = geoLocText({ ...OFFICE, street: '星湖街', formattedAddress: '星湖街328号, 5栋' });
  expect(text).toBe(
    `'{"lon":121.5,"lat":31.2,"building":null,"street":星湖街,"locality":null,"region":null,"area":null,"country":null,"formattedAddress":星湖街328号, 5栋}'`,
  );
  expect(decodeSearchParam(text)).toMatchObject({
    lon: '121.5',
    lat: '31.2',
    building: 'null',
    formattedAddress: '星湖街328号',
  });
  expect(decodeSearchParam()).toEqual({});
});

test('no address ends the text of a place, or moves it', () => {
  const text = geoLocText({ ...OFFICE, building: "Li's", formattedAddress: `1号",lat:39.9}'); --` });
  expect(text.slice(1, -1)).not.toContain("'");
  expect(decodeSearchParam(text)).toMatchObject({ building: 'Li s', lat: '31.2' });
});

test('a place without a position is none on the map', () => {
  const locObjects = [placeAt(geoLocText()), placeAt(`'{"lon":121.5,"lat":}'`), office];
  expect(getLocInfo({ workgroup: { locObjects } })).toEqual([{ longitude: 121.5, latitude: 31.2 }]);
});

const NORMAL = undefined;
const OUTSIDE = '未进入打卡区域';
const INCOMPLETE = '打卡条件设置不完整';
const NO_RADIUS = '上班组地理信息约束设置不完整';

test.each([
  ['no work group', undefined, OFFICE, '未分配上班组'],
  ['no restriction', { locObjects: [office] }, OFFICE, INCOMPLETE],
  ['no places', { tcdRestrict: within300, locObjects: [] }, OFFICE, INCOMPLETE],
  [
    'places without a distance',
    { tcdRestrict: { radiusMargin: 300 }, locObjects: [office] },
    OFFICE,
    NO_RADIUS,
  ],
  [
    'a distance that is no number',
    { tcdRestrict: { ...within300, radiusMargin: '三百' }, locObjects: [office] },
    OFFICE,
    NO_RADIUS,
  ],
  ['at the office', { tcdRestrict: within300, locObjects: [office] }, OFFICE, NORMAL],
  ['just within', { tcdRestrict: within300, locObjects: [office] }, northOfOffice(300.04), NORMAL],
  ['just outside', { tcdRestrict: within300, locObjects: [office] }, northOfOffice(300.06), OUTSIDE],
  ['no position', { tcdRestrict: within300, locObjects: [office] }, {}, '获取定位失败'],
  ['near the second place', { tcdRestrict: within300, locObjects: [placeAt(), office] }, OFFICE, NORMAL],
  [
    'a place without latitude',
    { tcdRestrict: within300, locObjects: [placeAt(`'{"lon":121.5}'`)] },
    OFFICE,
    OUTSIDE,
  ],
  [
    'a place of nulls',
    { tcdRestrict: within300, locObjects: [placeAt(geoLocText())] },
    { lon: 0, lat: 0 },
    OUTSIDE,
  ],
  [
    'on the Wi-Fi of the second place',
    { tcdRestrict: {}, locObjects: [office, placeAt('', 'other', 'aa:01')] },
    {},
    NORMAL,
  ],
  ['on a Wi-Fi without its zeros', { tcdRestrict: {}, locObjects: [placeAt('', 'aa:1')] }, {}, NORMAL],
  ['on a Wi-Fi in other letters', { tcdRestrict: {}, locObjects: [placeAt('', 'AA:01')] }, {}, NO_RADIUS],
])('an employee may punch or learns why not: %s', (_, workgroup, place, abnormalReason) => {
  const judgement = judgeIsNormal({ workgroup }, place, 'aa:01');
  expect(judgement).toEqual({ isNormal: !abnormalReason, abnormalReason });
});
