import type { Punch } from '@vorund/korvo-time-model/lib/records/punch';
import type { timeApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import type { Company } from '../world/company';
import { shiftOn, WORK_GROUP } from '../world/workGroup';
import { punchContextOf } from '../world/workGroups';

const keep = ({ punches, newId }: Company, punch: Punch) => void punches.push({ ...punch, id: newId() });

export const punching = play<typeof timeApi>({
  myTimeContextGet: (_, { company, me }) => punchContextOf(company, me),
  myTimePunch: ({ punch }, { company }) => keep(company, punch),
  myTimePunchOutside: ({ punch }, { company }) => keep(company, punch),

  myTimeAskWorkGroupGet: () => WORK_GROUP,
  myTimeAskShiftGet: ({ date }) => shiftOn(date),
});
