import type { AttendanceRecord } from '@vorund/korvo-time-model/lib/records/punch';
import dayjs from 'dayjs';
import type { Figure } from '../../../components/charts/figure';
import { timeTypeGroup } from '../Punches/timeTypeGroups';

export const RANGES = [
  { key: 'today', title: '今日' },
  { key: 'yesterday', title: '昨日' },
  { key: 'lastWeek', title: '上周' },
  { key: 'lastMonth', title: '上月' },
] as const;

export type Range = (typeof RANGES)[number]['key'];

/** The first and the last day. Weeks begin on Sundays. */
export function daysOf(range: Range, today = dayjs()) {
  const unit = range === 'lastWeek' ? 'week' : range === 'lastMonth' ? 'month' : 'day';
  const day = range === 'today' ? today : today.subtract(1, unit);
  const write = (date: dayjs.Dayjs) => date.format('YYYY-MM-DD');
  if (unit === 'week') {
    const sunday = day.subtract(day.day(), 'day');
    return [write(sunday), write(sunday.add(6, 'day'))] as const;
  }
  return [write(day.startOf(unit)), write(day.endOf(unit))] as const;
}

/** Nothing where it could not be read. */
export type Records = AttendanceRecord[] | undefined;

export interface Attendance {
  present: Records;
  leaves: Records;
  duties: Records;
  abnormals: Records;
}

const isLateOrEarly = ({ tmTypeId }: AttendanceRecord) => timeTypeGroup(tmTypeId)?.key === 'abnormal';

interface Share extends Figure {
  records: Records;
}

/**
 * How the people of a period were there, or why not. Without one of the lists nobody knows what is a part of the whole.
 */
export function sharesOf({ present, leaves, duties, abnormals }: Attendance) {
  const groups: [label: string, color: string, records: Records][] = [
    ['正常', '#C0FF8C', present?.filter((one) => !isLateOrEarly(one))],
    ['迟到早退', '#FFF78C', present?.filter(isLateOrEarly)],
    ['请假', '#FFD08C', leaves],
    ['外勤出差', '#8CEAFF', duties],
    ['异常', '#FF8C9D', abnormals],
  ];
  const isComplete = groups.every(([, , records]) => records);
  const whole = groups.reduce((sum, [, , records]) => sum + (records?.length ?? 0), 0);
  const percent = (value: number) => `${Math.round((value / whole) * 1000) / 10}%`;
  const shares = groups.map(([label, color, records]): Share => {
    const value = records?.length ?? 0;
    const share = isComplete && whole > 0 ? ` · ${percent(value)}` : '';
    return { label, color, records, value, text: records ? `${value}人次${share}` : '未能读取' };
  });
  const normal = whole > 0 ? percent(shares[0].value) : '暂无记录';
  return { shares, isComplete, normal: isComplete ? normal : '' };
}
