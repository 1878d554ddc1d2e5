import type { Punch, PunchRecord } from '@vorund/korvo-time-model/lib/records/punch';
import type { timeApi } from '@vorund/korvo-ws-api';
import dayjs from 'dayjs';
import { play } from '../play';
import { type Company, nameIn } from '../world/company';
import { punchContext, shiftOn, WORK_GROUP } from '../world/workGroup';

const SIGN_IN = 10;

const keep = ({ punches, newId }: Company, punch: Punch) => void punches.push({ ...punch, id: newId() });

/** Punches as the time sheets show them: in local time, with a label. */
const recordsOf = ({ punches, employees, orgs }: Company): PunchRecord[] =>
  punches.map(({ id, enoId, punchTypeId, punchTime }) => {
    const employee = employees.find((one) => one.enoId === enoId);
    return {
      id,
      enoId,
      name: employee?.fullname,
      orgName: nameIn(orgs, employee?.orgId),
      ...(punchTypeId === SIGN_IN
        ? { tmTypeId: 100, tmTypeName: '上班' }
        : { tmTypeId: 110, tmTypeName: '下班' }),
      punchTime: dayjs(punchTime).format('YYYY-MM-DD HH:mm:ss'),
    };
  });

export const punching = play<typeof timeApi>({
  myTimeContextGet: () => punchContext,
  myTimePunch: ({ punch }, { company }) => keep(company, punch),
  myTimePunchOutside: ({ punch }, { company }) => keep(company, punch),
  timeReportPunchQuery: ({ startDate, endDate, enoId }, { company }) =>
    recordsOf(company).filter(
      (record) =>
        (!enoId || record.enoId === enoId) &&
        !dayjs(record.punchTime).isBefore(startDate) &&
        !dayjs(record.punchTime).isAfter(endDate),
    ),

  myTimeAskWorkGroupGet: () => WORK_GROUP,
  myTimeAskShiftGet: ({ date }) => shiftOn(date),
});
