import type { HolidayCalendar } from '@vorund/korvo-time-model/lib/records/calendar';
import type { PunchContext } from '@vorund/korvo-time-model/lib/records/punch';
import type { Schedule } from '@vorund/korvo-time-model/lib/records/shift';
import type { GroupMember, WorkGroup } from '@vorund/korvo-time-model/lib/records/workGroup';
import type { Company, Employee } from './company';
import { SHIFTS, WORK_GROUP } from './workGroup';

export const SCHEDULES: Schedule[] = [
  { ...WORK_GROUP.schedule, dateFrom: '2024-01-01' },
  { id: '6301', objectId: '630', name: '四班三倒', cycleDays: 8, dateFrom: '2024-03-04' },
];

export const CALENDARS: HolidayCalendar[] = [
  { id: '641', name: '国家法定节假日', cid: 1 },
  { id: '642', name: '工厂节假日', cid: 2 },
];

export const member = ({ enoId, fullname }: Employee): GroupMember => ({
  objectId: enoId,
  objectName: fullname,
  objectTypeId: 'eno',
});

export const wifisOf = ({ id }: { id: string }) => [
  { id: `${id}1`, wifiName: 'Chenghu-Office', bbsid: '5c:e8:83:1a:40:e1' },
  { id: `${id}2`, wifiName: 'Chenghu-Guest', bbsid: '5c:e8:83:1a:40:e2' },
];

const groups = new WeakMap<Company, WorkGroup[]>();

/** Who is the first in a large company works the usual week with 2,000 others. */
const MANY = 2000;

/** Groups as they were saved: with the ids of what they refer to. */
export function workGroupsOf(company: Company): WorkGroup[] {
  const known = groups.get(company);
  if (known) return known;
  const { employees, locations, newId } = company;
  const placesOf = (...names: string[]) =>
    locations
      .filter(({ name }) => names.includes(name))
      .map((location) => ({ ...location, wifis: wifisOf(location) }));
  const inFactory = ({ locationId }: Employee) => locationId === placesOf('昆山工厂')[0]?.id;
  const group = (record: WorkGroup, members: Employee[]): WorkGroup => ({
    id: newId(),
    objectId: newId(),
    reportType: 1,
    tcdTypeId: 1,
    holidayCalendarId: '641',
    enoObjects: members.map(member),
    enoExcObjects: [],
    attendProgram: { tardyTrack: 1, tardyGrace: 5 },
    ...record,
  });
  const office = employees.filter((one) => !inFactory(one));
  const [leader, deputy] = employees;
  const made = [
    group(
      {
        name: '标准工时班组',
        workMode: 1,
        shiftId: SHIFTS[0].objectId,
        locObjects: placesOf('苏州总部'),
        reportToUserIdList: [leader, deputy].flatMap((one) => one?.userId || []).join(','),
        reportToName: [leader, deputy].flatMap((one) => (one?.userId ? one.fullname : [])).join(','),
      },
      office.slice(0, MANY),
    ),
    group(
      {
        name: '装配倒班组',
        workMode: 2,
        scheduleId: SCHEDULES[1].objectId,
        locObjects: placesOf('昆山工厂'),
        holidayCalendarId: '642',
      },
      employees.filter(inFactory),
    ),
    group(
      { name: '高管例外报告组', reportType: 2, workMode: undefined, scheduleId: SCHEDULES[0].objectId },
      employees.slice(0, 3),
    ),
  ];
  groups.set(company, made);
  return made;
}

/** Who comes later works the usual hours, until somebody says otherwise. */
export function joinUsualHours(company: Company, employee: Employee) {
  const groups = workGroupsOf(company);
  const isMember = groups.some(({ enoObjects }) =>
    enoObjects?.some(({ objectId }) => objectId === employee.enoId),
  );
  if (!isMember) groups[0]?.enoObjects?.push(member(employee));
}

const geoLocOf = (name?: string) => WORK_GROUP.locObjects?.find((place) => place.name === name)?.geoLoc;

/** Where somebody may punch: at the places of their group. */
export function punchContextOf(company: Company, { enoId }: Employee): PunchContext {
  const group = workGroupsOf(company).find(({ enoObjects }) =>
    enoObjects?.some(({ objectId }) => objectId === enoId),
  );
  const { id, objectId, name, locObjects } = group ?? WORK_GROUP;
  const places = locObjects?.map((place) => ({ ...place, geoLoc: geoLocOf(place.name) }));
  return {
    workgroup: { id, objectId, name, tcdRestrict: WORK_GROUP.tcdRestrict, locObjects: places },
    currShift: {},
  };
}
