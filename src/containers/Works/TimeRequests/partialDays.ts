import type { Option } from '../../../components/form/OptionSelectRow';

/** Which days of a period are not whole, and how long those are. */
export interface PartialDays {
  partialDaysType?: number;
  /** Null for half a day. */
  partialDayHours?: number | null;
  halfDay?: number;
}

/** The kind of partial days, and their hours; none for half a day. */
export type PartialDaysChoice = [type: number, hours: number] | null;

const HALF_DAY = 0;

const TYPES = ['开始日', '截止日', '开始日和截止日', '所有日'];

/** What a form offers, up to some hours. */
export function partialDayOptions(mostHours: number): Option[] {
  const lengths = Array.from({ length: mostHours }, (_, place) => place + 1);
  const children = [
    { label: '半天', value: HALF_DAY },
    ...lengths.map((hours) => ({ label: `${hours}小时`, value: hours })),
  ];
  return [
    { label: '无', value: 0, children: [{ label: '', value: HALF_DAY }] },
    ...TYPES.map((label, place) => ({ label, value: place + 1, children })),
  ];
}

/** The choice as the services read it. */
export function partialDaysOf(choice?: PartialDaysChoice): Required<PartialDays> {
  const [type, hours] = choice ?? [0, HALF_DAY];
  if (type === 0) return { partialDaysType: 0, partialDayHours: 0, halfDay: 0 };
  return hours === HALF_DAY
    ? { partialDaysType: type, partialDayHours: null, halfDay: 1 }
    : { partialDaysType: type, partialDayHours: hours, halfDay: 0 };
}
