import type { Punch } from '@vorund/korvo-time-model/lib/records/punch';
import type { timeApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import type { Company } from '../world/company';
import { punchContext, shiftOn, WORK_GROUP } from '../world/workGroup';

const keep = ({ punches, newId }: Company, punch: Punch) => void punches.push({ ...punch, id: newId() });

export const punching = play<typeof timeApi>({
  myTimeContextGet: () => punchContext,
  myTimePunch: ({ punch }, { company }) => keep(company, punch),
  myTimePunchOutside: ({ punch }, { company }) => keep(company, punch),

  myTimeAskWorkGroupGet: () => WORK_GROUP,
  myTimeAskShiftGet: ({ date }) => shiftOn(date),
});
