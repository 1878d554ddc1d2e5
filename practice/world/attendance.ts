import type { AttendanceRecord, Punch, PunchRecord } from '@vorund/korvo-time-model/lib/records/punch';
import dayjs from 'dayjs';
import { isGranted } from './approvals';
import { type Company, type Employee, nameIn } from './company';
import { daysOfLeave } from './timeAsks';
import { DUTY_LEAVE, PRIVATE_LEAVE, TIME_TYPES } from './timeTypes';

const SIGN_IN = 10;
const AT_WORK = 1;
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

/** The leaves that were granted: for whom and which day, and what they count as. */
function leavesOf({ timeAsks }: Company) {
  const leaves = new Map<string, number>();
  for (const { ask, enoIds, request } of timeAsks) {
    if (!ask.leave || !isGranted(request)) continue;
    // People may ask for colleagues.
    const absent = enoIds.length ? enoIds : [request.applicant.enoId];
    const [first, last] = daysOfLeave(ask.leave);
    for (let day = first; day <= last; day = dayjs(day).add(1, 'day').format('YYYY-MM-DD')) {
      for (const enoId of absent) leaves.set(enoId + day, Number(ask.tmTypeId));
    }
  }
  return leaves;
}

interface DayRecord {
  id: string;
  type: number;
  time: string;
  remark?: string;
}

/** Punches by who and when. */
function byDay(punches: (Pick<Punch, 'enoId' | 'punchTime'> & { id: string; punchTypeId?: number })[]) {
  const days = new Map<string, DayRecord[]>();
  for (const { id, enoId, punchTypeId, punchTime } of punches) {
    const time = dayjs(punchTime).format('YYYY-MM-DD HH:mm:ss');
    const day = enoId + time.slice(0, 10);
    days.set(day, [...(days.get(day) ?? []), { id, type: punchTypeId === SIGN_IN ? 100 : NORMAL, time }]);
  }
  return days;
}

/** The punches that somebody forgot, and was granted later. */
const mendedOf = ({ timeAsks }: Company) =>
  timeAsks.flatMap(({ id, ask: { reportMend }, request }) =>
    reportMend?.punchTime && isGranted(request)
      ? { id, enoId: request.applicant.enoId, punchTime: reportMend.punchTime }
      : [],
  );

/** Whoever has neither asked for leave nor punched does what is made up for them. */
function* daysOf(company: Company, { startDate, endDate, enoIds }: Asked) {
  const leaves = leavesOf(company);
  const own = byDay(company.punches);
  const mends = byDay(mendedOf(company));
  const labelled = (record: DayRecord): DayRecord => {
    const type = labels.get(`${company.id} ${record.id}`);
    return type === undefined ? record : { ...record, type, remark: undefined };
  };
  const today = dayjs().startOf('day');
  for (let ago = keptDaysOf(company); ago >= 0; ago--) {
    const at = today.subtract(ago, 'day');
    const date = at.format('YYYY-MM-DD');
    if (date < startDate.slice(0, 10) || date > endDate.slice(0, 10)) continue;
    const number = Math.round(at.valueOf() / 86_400_000);
    for (const [place, employee] of company.employees.entries()) {
      if (enoIds && !enoIds.has(employee.enoId)) continue;
      if (date < (employee.since ?? company.regTime.slice(0, 10))) continue;
      const mended = mends.get(employee.enoId + date) ?? [];
      const leave = leaves.get(employee.enoId + date);
      const day = leave ? away(leave) : dayOf(place, number);
      // Nobody has left yet today.
      const madeUp = day?.punches.slice(0, ago === 0 ? 1 : undefined).map(([type, time], place) => {
        const id = `${employee.enoId}${date.replaceAll('-', '')}${place}`;
        const isMended = type === MISSING && mended.length > 0;
        return {
          id,
          time: `${date} ${time}`,
          ...(isMended ? { type: NORMAL } : { type, remark: day.remark }),
        };
      });
      const records = [...(own.get(employee.enoId + date) ?? madeUp ?? []), ...mended];
      if (!records.length) continue;
      if (mended.length) records.sort((one, other) => (one.time < other.time ? -1 : 1));
      yield { employee, date, records: records.map(labelled) };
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
    const odd = records.find(({ type }) => typeOf(type)?.categoryId !== AT_WORK);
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
export const punchRecords = (company: Company, asked: Asked): PunchRecord[] =>
  [...daysOf(company, asked)].flatMap(({ employee, records }) =>
    records.map(({ id, type, time }) => ({
      id,
      enoId: employee.enoId,
      ...whoIs(company, employee),
      tmTypeId: type,
      tmTypeName: typeName(type),
      punchTime: time,
    })),
  );
