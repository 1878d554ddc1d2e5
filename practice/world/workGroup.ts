import type { ScheduledShift, Shift } from '@vorund/korvo-time-model/lib/records/shift';
import type { PunchPlace, WorkGroup } from '@vorund/korvo-time-model/lib/records/workGroup';
import dayjs from 'dayjs';

const shift = (objectId: string, name: string, startTime: string, endTime: string): Shift => ({
  id: `${objectId}1`,
  objectId,
  name,
  shiftTypeName: '固定班',
  startTime,
  endTime,
  punchs: [
    { id: `${objectId}10`, shiftId: objectId, punchTypeName: '上班', punchTime: startTime },
    { id: `${objectId}11`, shiftId: objectId, punchTypeName: '下班', punchTime: endTime },
  ],
});

const USUAL = shift('601', '标准班', '09:00', '18:00');
const EARLY = shift('602', '早班', '07:30', '16:30');
const OFF: Shift = { id: '6031', objectId: '603', name: '休息', punchs: [] };

/** From Monday on. */
const WEEK = [USUAL, USUAL, USUAL, USUAL, EARLY, OFF, OFF];

export const SHIFTS = [USUAL, EARLY, OFF];

export const shiftOn = (date: string) => WEEK[(dayjs(date).day() + 6) % 7];

export const punchTypeName = (id: unknown) =>
  WEEK.flatMap(({ punchs }) => punchs).find((punch) => punch?.id === id)?.punchTypeName;

/** In China's own coordinates. */
const place = (id: string, name: string, lon: number, lat: number, bbsid: string): PunchPlace => ({
  id,
  name,
  geoLoc: `'{"lon":${lon},"lat":${lat},"building":null,"formattedAddress":${name}}'`,
  wifis: [{ id: `${id}1`, wifiName: 'Chenghu-Office', bbsid }],
});

/** The group that everybody's time requests are reckoned with. */
export const WORK_GROUP: WorkGroup = {
  id: '6001',
  objectId: '600',
  name: '标准工时班组',
  tcdRestrict: { radiusRestrict: 1, radiusMargin: 300 },
  locObjects: [
    place('611', '苏州总部', 120.74056, 31.2969, '5c:e8:83:1a:40:e1'),
    place('612', '昆山工厂', 120.96296, 31.40552, '5c:e8:83:1a:52:b7'),
  ],
  schedule: {
    id: '6201',
    objectId: '620',
    name: '每周轮班',
    cycleDays: WEEK.length,
    shifts: WEEK.map(
      ({ objectId, name }, place): ScheduledShift => ({
        id: `${6210 + place}`,
        scheduleRecId: '6201',
        nominalDateNo: place + 1,
        shiftId: objectId,
        shiftName: name,
        offShift: objectId === OFF.objectId ? 1 : 0,
      }),
    ),
  },
};
