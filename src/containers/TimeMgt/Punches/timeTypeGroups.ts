import { color } from '../../../components/theme';

/** What a punch record can count as: the ids of its time types, and the colour of their marks. */
const GROUPS = {
  normal: { ids: [100, 110, 140, 150, 199], ink: undefined },
  abnormal: { ids: [200, 210, 220, 230, 240, 299], ink: color.red },
  overtime: { ids: [300, 310, 320, 330], ink: '#E8720C' },
  leave: { ids: [400, 410, 411, 420, 430, 440, 441, 442, 450, 451, 452, 499], ink: '#E5B800' },
  duty: { ids: [500, 521, 522, 523, 531, 541, 542, 599], ink: color.green },
  off: { ids: [600, 610, 620], ink: color.blue },
  other: { ids: [900, 910], ink: color.label },
};

type TimeTypeGroup = keyof typeof GROUPS;

/** Nothing for a type that is in no group. */
export function timeTypeGroup(tmTypeId?: number | null) {
  const key = (Object.keys(GROUPS) as TimeTypeGroup[]).find((one) =>
    GROUPS[one].ids.includes(Number(tmTypeId)),
  );
  return key && { key, ink: GROUPS[key].ink };
}
