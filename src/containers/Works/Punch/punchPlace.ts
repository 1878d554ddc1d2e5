import type { PunchContext } from '@vorund/korvo-time-model/lib/records/punch';
import { listOf } from '../../../helpers/records';
import type { Point } from '../../../platform/location/coordinates';
import type { Place } from '../../../platform/location/types';

export const OUTSIDE = '未进入打卡区域';

const GEO_FIELDS = [
  'lon',
  'lat',
  'building',
  'street',
  'locality',
  'region',
  'area',
  'country',
  'formattedAddress',
] as const;

/** A quote in the name of a building would end the text that holds it, and a colon could begin another value. */
const plain = (value: string | number) => String(value).replace(/['"\\{}:]/g, ' ');

/** The services keep a place as a text that only resembles JSON: its values have no quotes. */
export const geoLocText = (place?: Place) =>
  `'{${GEO_FIELDS.map((field) => `"${field}":${plain(place?.[field] ?? 'null')}`).join()}}'`;

const MARKS = /[`~!@#$^&*()=|{}';\\[\]<>/?"！￥…（）—【】；：。，、？]/g;

/** Reads such a text. What an address has after a comma is lost with it. */
export function decodeSearchParam(text?: string | null): Record<string, string | undefined> {
  const pairs = (text ?? '')
    .replace(MARKS, '')
    .split(',')
    .map((piece) => piece.split(':'));
  return Object.fromEntries(pairs.filter(({ length }) => length === 2));
}

const EARTH_RADIUS_KM = 6378.137;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Metres between two points, to a tenth. */
export function getDistance(from: Point, to: Point): number {
  const [a, b] = [radians(from.latitude), radians(to.latitude)];
  const east = radians(from.longitude - to.longitude);
  const angle =
    2 *
    Math.asin(Math.sqrt(Math.sin((a - b) / 2) ** 2 + Math.cos(a) * Math.cos(b) * Math.sin(east / 2) ** 2));
  return Math.round(angle * EARTH_RADIUS_KM * 10_000) / 10;
}

/** Where the employee may punch. A place whose coordinates are missing, or are no numbers, is none. */
export const getLocInfo = ({ workgroup }: PunchContext): Point[] =>
  listOf(workgroup?.locObjects).flatMap(({ geoLoc }) => {
    const { lon, lat } = decodeSearchParam(geoLoc);
    const point = { longitude: Number(lon || NaN), latitude: Number(lat || NaN) };
    return Object.values(point).every(Number.isFinite) ? point : [];
  });

/** How far from there, in metres; 0 when no distance is set, or none that can be read. */
export function getRadius({ workgroup }: PunchContext): number {
  const { radiusRestrict, radiusMargin } = workgroup?.tcdRestrict ?? {};
  return radiusRestrict ? Number(radiusMargin) || 0 : 0;
}

export interface Judgement {
  isNormal: boolean;
  abnormalReason?: string;
}

export const abnormal = (abnormalReason: string): Judgement => ({ isNormal: false, abnormalReason });

/** An iPhone leaves out zeros that others write: "5c:8:0" stands for "5c:08:00". */
const inFull = (bssid: unknown) => String(bssid).replace(/\b\w\b/g, '0$&');

/** Whether the employee may punch here, in the ordinary way. */
export function judgeIsNormal(context: PunchContext, place: Place, bssid: string | null): Judgement {
  const { workgroup } = context;
  if (!workgroup) return abnormal('未分配上班组');
  if (!workgroup.tcdRestrict || !workgroup.locObjects?.length) return abnormal('打卡条件设置不完整');

  const wifis = listOf(workgroup.locObjects).flatMap(({ wifis }) => listOf(wifis));
  if (bssid && wifis.some(({ bbsid }) => inFull(bbsid) === inFull(bssid))) return { isNormal: true };

  const radius = getRadius(context);
  if (!radius) return abnormal('上班组地理信息约束设置不完整');
  const { lat: latitude, lon: longitude } = place;
  if (latitude == null || longitude == null) return abnormal('获取定位失败');
  const isNear = getLocInfo(context).some((point) => getDistance({ latitude, longitude }, point) <= radius);
  return isNear ? { isNormal: true } : abnormal(OUTSIDE);
}
