import type { GraceTimes } from '@vorund/korvo-time-model/lib/records/workGroup';
import { isOn } from '../../../components/form/flags';

/** What is forgiven up to some minutes, in words around their number. */
export const GRACES = [
  { track: 'tardyTrack', minutes: 'tardyGrace', before: '上班晚到', after: '分钟内不计迟到' },
  { track: 'earlyOutTrack', minutes: 'earlyOutGrace', before: '下班早走', after: '分钟内不计早退' },
  { track: 'longMealTrack', minutes: 'longMealGrace', before: '午餐超时宽限时间', after: '分钟' },
] as const satisfies { track: keyof GraceTimes; minutes: keyof GraceTimes; before: string; after: string }[];

export interface Grace {
  isOn: boolean;
  minutes: number;
}

export type Graces = Record<(typeof GRACES)[number]['track'], Grace>;

export const gracesOf = (times: GraceTimes) =>
  Object.fromEntries(
    GRACES.map(({ track, minutes }) => [track, { isOn: isOn(times[track]), minutes: times[minutes] || 1 }]),
  ) as Graces;

/** The minutes of what is not forgiven stay as they were. */
export function changedTimes(times: GraceTimes, graces: Graces): GraceTimes {
  const changed = { ...times };
  for (const { track, minutes } of GRACES) {
    changed[track] = graces[track].isOn ? 1 : 0;
    if (graces[track].isOn) changed[minutes] = graces[track].minutes;
  }
  return changed;
}

export const writtenGraces = (times: GraceTimes) =>
  GRACES.filter(({ track }) => isOn(times[track])).map(
    ({ minutes, before, after }) => before + (times[minutes] ?? '') + after,
  );
