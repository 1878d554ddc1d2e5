import type { PunchRecord } from '@vorund/korvo-time-model/lib/records/punch';
import { color } from '../../../components/theme';
import { groupBy } from '../../../helpers/groupBy';
import { timeTypeGroup } from './timeTypeGroups';

export const dayOf = ({ punchTime }: PunchRecord) => punchTime?.match(/\d{4}-\d\d-\d\d/)?.[0] ?? '';

const SELECTED = { selected: true, selectedColor: color.blue };

/** The marks of a calendar: a dot for each record that is not as usual. */
export function markedDays(punches: PunchRecord[], selectedDay?: string) {
  if (punches.length === 0) {
    return selectedDay ? { [selectedDay]: { ...SELECTED, marked: false, disableTouchEvent: true } } : {};
  }
  const days = [...groupBy(punches, dayOf)].map(([day, ofDay]) => {
    const dots = ofDay.flatMap(({ tmTypeId }, place) => {
      const { key, ink } = timeTypeGroup(tmTypeId) ?? {};
      return ink ? { key: `${key} ${place}`, color: ink } : [];
    });
    return [day, { dots, ...(day === selectedDay && SELECTED) }] as const;
  });
  return Object.fromEntries(days);
}
