import type { ScheduledShift } from '@vorund/korvo-time-model/lib/records/shift';
import type { WorkGroup } from '@vorund/korvo-time-model/lib/records/workGroup';
import type { Id } from '@vorund/korvo-util';
import { getDateDuration, getToday } from '../../../helpers/dates';
import { listOf } from '../../../helpers/records';

/** A shift of a schedule, which it names. */
export interface OfferedShift extends ScheduledShift {
  scheduleObjectId?: Id;
}

/** The shifts that an employee can change to: each name once, and no day off. */
export function shiftsOffered(workGroup: WorkGroup | null): OfferedShift[] {
  const schedule = workGroup?.schedule;
  const byName = new Map<string, ScheduledShift>();
  for (const shift of listOf(schedule?.shifts)) {
    if (shift.shiftName && !byName.has(shift.shiftName)) byName.set(shift.shiftName, shift);
  }
  return [...byName.values()]
    .filter(({ offShift }) => !offShift)
    .map((shift) => ({ ...shift, scheduleObjectId: schedule?.objectId }));
}

/** Days to work and, in exchange for them, days to rest. */
export interface ExchangedDays {
  startWorkDate: string;
  endWorkDate: string;
  startRestDate: string;
  endRestDate: string;
}

/** How many days there are to work; null where they lie behind or end before they begin. */
export function daysToWork({ startWorkDate, endWorkDate }: Partial<ExchangedDays>) {
  if (!startWorkDate || !endWorkDate) return;
  const days = getDateDuration(startWorkDate, endWorkDate) + 1;
  return days < 1 || getDateDuration(getToday(), startWorkDate) < 0 ? null : days;
}

/** What is wrong with an exchange. */
export function exchangeFault({ startWorkDate, endWorkDate, startRestDate, endRestDate }: ExchangedDays) {
  const work = getDateDuration(startWorkDate, endWorkDate);
  const rest = getDateDuration(startRestDate, endRestDate);
  if (work < 0) return '工作时间填写不正确';
  if (rest < 0) return '休息时间填写不正确';
  if (work !== rest) return '休息天数和工作天数不等';
  if (startWorkDate <= endRestDate && startRestDate <= endWorkDate) return '休息时间段与工作时间段有重合';
}
