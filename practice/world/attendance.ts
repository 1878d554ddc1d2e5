import type { AttendanceRecord, PunchRecord } from '@vorund/korvo-time-model/lib/records/punch';
import dayjs from 'dayjs';
import { type Company, type Employee, nameIn } from './company';
import { DUTY_LEAVE, PRIVATE_LEAVE, TIME_TYPES } from './timeTypes';

const SIGN_IN = 10;
const NORMAL = 110;
const LATE = 210;
const EARLY = 220;
const MISSING = 230;

interface Day {
  /** What the records of the day are labelled with, and when they were made. */
  punches: [tmTypeId: number, time: string][];
  remark?: string;
}

const present = (punches: Day['punches'], remark?: string): Day => ({ punches, remark });
const away = (tmTypeId: number): Day => ({ punches: [[tmTypeId, '09:00:00']] });

const typeOf = (id: number) => TIME_TYPES.find((type) => type.id === id);
const typeName = (id: number) => typeOf(id)?.name;

const ODD_DAYS: Day[] = [
  away(420),
  away(411),
  away(410),
  away(521),
  away(522),
  away(521),
  present([[LATE, '09:17:32'], [NORMAL, '18:05:10']], '迟到17分钟'), // biome-ignore format: a row a day
  present([[LATE, '09:06:48'], [NORMAL, '18:32:01']], '迟到6分钟'), // biome-ignore format: a row a day
  present([[NORMAL, '08:51:20'], [EARLY, '17:22:45']], '早退38分钟'), // biome-ignore format: a row a day
  present([[MISSING, '08:55:12']], '缺少签退'),
];

/** One in so many days brings a late arrival, a missing punch or the like. */
const RARITY = 61;
const OFF_DAYS_OF_7 = 2;

/** Everybody's days off come in turn, so somebody works on every day. */
function dayOf(place: number, day: number): Day | undefined {
  if ((place + day) % 7 < OFF_DAYS_OF_7) return;
  const minute = String((place * 3 + day) % 29).padStart(2, '0');
  const usual: Day['punches'] = [
    [NORMAL, `08:${30 + (Number(minute) % 29)}:${minute}`],
    [NORMAL, `18:${minute}:${minute}`],
  ];
  return ODD_DAYS[(place * 17 + day * 29) % RARITY] ?? present(usual);
}

interface Asked {
  /** Instants of which the dates count. */
  startDate: string;
  endDate: string;
  enoIds?: Set<string>;
}

/** The large companies have only just begun. */
const keptDaysOf = ({ employees }: Company) => (employees.length > 1000 ? 5 : 62);

/** What managers have made of a record, by its company and its id. */
const labels = new Map<string, number>();

export const label = ({ id }: Company, recordId: unknown, tmTypeId: number) =>
  void labels.set(`${id} ${recordId}`, tmTypeId);

function* daysOf(company: Company, { startDate, endDate, enoIds }: Asked) {
  const today = dayjs().startOf('day');
  for (let ago = keptDaysOf(company); ago >= 0; ago--) {
    const at = today.subtract(ago, 'day');
    const date = at.format('YYYY-MM-DD');
    if (date < startDate.slice(0, 10) || date > endDate.slice(0, 10)) continue;
    const number = Math.round(at.valueOf() / 86_400_000);
    for (const [place, employee] of company.employees.entries()) {
      if (enoIds && !enoIds.has(employee.enoId)) continue;
      const day = dayOf(place, number);
      if (!day) continue;
      // Nobody has left yet today.
      const records = day.punches.slice(0, ago === 0 ? 1 : undefined).map(([type, time], place) => {
        const id = `${employee.enoId}${date.replaceAll('-', '')}${place}`;
        const changed = labels.get(`${company.id} ${id}`);
        const remark = changed === undefined ? day.remark : undefined;
        return { id, type: changed ?? type, time: `${date} ${time}`, remark };
      });
      yield { employee, date, records };
    }
  }
}

type List = 'attend' | 'leave' | 'duty' | 'abnormal';

const LISTS: Record<number, List> = { [PRIVATE_LEAVE]: 'leave', [DUTY_LEAVE]: 'duty' };

const listOf = (tmTypeId: number): List =>
  tmTypeId === MISSING ? 'abnormal' : (LISTS[typeOf(tmTypeId)?.categoryId ?? 0] ?? 'attend');

/** The people of a period by how they spent it: what is odd about a day decides. */
export const attendance = (company: Company, list: List, asked: Asked): AttendanceRecord[] =>
  [...daysOf(company, asked)].flatMap(({ employee, date, records }) => {
    const odd = records.find(({ type }) => type !== NORMAL);
    const tmTypeId = odd?.type ?? NORMAL;
    if (listOf(tmTypeId) !== list) return [];
    const abnormalTypeName = odd && (odd.remark ?? typeName(tmTypeId));
    return { id: `${employee.enoId}${date}`, ...whoIs(company, employee), tmTypeId, abnormalTypeName };
  });

const whoIs = ({ orgs }: Company, employee: Employee) => ({
  name: employee.fullname,
  orgName: nameIn(orgs, employee.orgId),
});

/** Punches as the time sheets show them: in local time, with a label. The newest come last. */
export function punchRecords(company: Company, asked: Asked): PunchRecord[] {
  const recorded = [...daysOf(company, asked)].flatMap(({ employee, records }) =>
    records.map(({ id, type, time }) => punchRecord(company, employee, id, type, time)),
  );
  const own = company.punches.flatMap(({ id, enoId, punchTypeId, punchTime }) => {
    const employee = company.employees.find((one) => one.enoId === String(enoId));
    const time = dayjs(punchTime).format('YYYY-MM-DD HH:mm:ss');
    const isAsked = time >= asked.startDate.slice(0, 10) && time.slice(0, 10) <= asked.endDate.slice(0, 10);
    if (!employee || !isAsked || (asked.enoIds && !asked.enoIds.has(employee.enoId))) return [];
    const type = labels.get(`${company.id} ${id}`) ?? (punchTypeId === SIGN_IN ? 100 : NORMAL);
    return punchRecord(company, employee, id, type, time);
  });
  return [...recorded, ...own];
}

const punchRecord = (
  company: Company,
  employee: Employee,
  id: string,
  tmTypeId: number,
  punchTime: string,
): PunchRecord => ({
  id,
  enoId: employee.enoId,
  ...whoIs(company, employee),
  tmTypeId,
  tmTypeName: typeName(tmTypeId),
  punchTime,
});
