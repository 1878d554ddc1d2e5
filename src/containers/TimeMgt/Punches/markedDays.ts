import type { PunchRecord } from '@vorund/korvo-time-model/lib/records/punch';
import dayjs from 'dayjs';
import { color } from '../../../components/theme';
import { groupBy } from '../../../helpers/groupBy';
import { timeTypeGroup } from './timeTypeGroups';

/** When a punch was made. Some services tell it in universal time. */
export function timeOf({ punchTime }: PunchRecord, format: string) {
  const moment = dayjs(punchTime ?? null);
  return moment.isValid() ? moment.format(format) : '';
}

export const dayOf = (punch: PunchRecord) => timeOf(punch, 'YYYY-MM-DD');

// The calendar's own words for screen readers are English.
const SELECTED = { selected: true, selectedColor: color.blue, accessibilityLabel: '已选中' };

/** The marks of a calendar: a dot for each record that is not as usual, which screen readers name. */
export function markedDays(punches: PunchRecord[], selectedDay?: string) {
  if (punches.length === 0) {
    return selectedDay ? { [selectedDay]: { ...SELECTED, marked: false, disableTouchEvent: true } } : {};
  }
  const days = [...groupBy(punches, dayOf)].map(([day, ofDay]) => {
    const unusual = ofDay.flatMap(({ tmTypeId, tmTypeName }, place) => {
      const { key, ink } = timeTypeGroup(tmTypeId) ?? {};
      return ink ? { dot: { key: `${key} ${place}`, color: ink }, name: tmTypeName } : [];
    });
    const isSelected = day === selectedDay;
    const told = [isSelected && SELECTED.accessibilityLabel, ...unusual.map(({ name }) => name)];
    return [
      day,
      {
        ...(isSelected && SELECTED),
        dots: unusual.map(({ dot }) => dot),
        accessibilityLabel: told.filter(Boolean).join('，'),
      },
    ] as const;
  });
  return Object.fromEntries(days);
}
