import type {
  Leave,
  OffExchange,
  Overtime,
  PunchMend,
  ShiftExchange,
  TimeAskDetail,
  TimeAskKind,
} from '@vorund/korvo-time-model/lib/records/timeAsk';
import dayjs from 'dayjs';
import type { ReadRow } from '../../../components/form/ReadRows';
import { getDate, getDateDuration } from '../../../helpers/dates';
import { LeaveLength } from './LeaveLength';
import { lastDayOf, lengthInOneDay } from './leave';

/** How one kind of time request is read. `Content` is the block of its own in the request. */
interface Kind<Content> {
  /** Its titles go on with "申请" and "审批". */
  name: string;
  about(detail: TimeAskDetail, content: Content): ReadRow[];
  /** Whom it is for, where that is not just the applicant. */
  people?: string;
  period?(content: Content, detail: TimeAskDetail): ReadRow[];
}

interface Contents {
  PRIVATE_LEAVE: Leave;
  DUTY_LEAVE: Leave;
  OVERTIME: Overtime;
  REPORT_MEND: PunchMend;
  SHIFT_EX: ShiftExchange;
  OFF_EX: OffExchange;
}

const PARTIAL_DAYS = ['无', '开始日', '截止日', '开始和截止日', '所有日'];
const partialDaysName = (type: unknown) => PARTIAL_DAYS[Number(type)] ?? PARTIAL_DAYS[0];

/** Half a day has no hours. */
const partOfDay = (hours?: number | null) => (hours ? `${hours}小时` : '半天');

function leavePeriod(leave: Leave): ReadRow[] {
  const { dateFrom, partialDaysType, partialDayHours } = leave;
  const partialDays = partialDaysName(partialDaysType);
  const inOneDay = lengthInOneDay(leave);
  const rows: ReadRow[] = [
    ['开始日期', getDate(dateFrom)],
    ['截止日期', getDate(inOneDay ? dateFrom : lastDayOf(leave))],
    ['不足一天的日', inOneDay?.days === 0.5 ? inOneDay.title : partialDays],
  ];
  if (partialDays !== '无') rows.push(['不足一天日的时长', partOfDay(partialDayHours)]);
  return rows;
}

/** Both days counted; nothing when they are out of order. */
function daysBetween(from?: string, to?: string) {
  const days = from && to ? getDateDuration(from, to) + 1 : 0;
  return days > 0 ? `${days}天` : null;
}

/** By the type that a request carries. */
export const TIME_ASK_KINDS: { [K in TimeAskKind]: Kind<Contents[K]> } = {
  PRIVATE_LEAVE: {
    name: '请假',
    about: ({ askTypeName, reasonName }) => [
      ['请假类型', askTypeName],
      ['请假原因', reasonName],
    ],
    period: (leave, { workDays }) => [
      ...leavePeriod(leave),
      ['请假时长', workDays == null ? <LeaveLength key="length" leave={leave} /> : `${workDays}天`],
    ],
  },
  DUTY_LEAVE: {
    name: '因公缺勤',
    about: ({ askTypeName, reasonName }) => [
      ['缺勤类型', askTypeName],
      ['缺勤原因', reasonName],
    ],
    people: '缺勤人',
    period: (leave, { workDays }) => [...leavePeriod(leave), ['请假时长', workDays]],
  },
  OVERTIME: {
    name: '加班',
    about: typeAndReason,
    people: '加班人',
    period({ dateFrom, dateTo, wkDayHours, offDayPartialType, offDayHours }, { workDays }) {
      const partialDays = partialDaysName(offDayPartialType);
      const rows: ReadRow[] = [
        ['开始日期', getDate(dateFrom)],
        ['截止日期', getDate(dateTo)],
        ['工作日每日加班时长', `${wkDayHours ?? 0}小时`],
      ];
      if (partialDays !== '无') {
        rows.push(['在非工作日加班不满一天的日', `${partialDays}/${partOfDay(offDayHours)}`]);
      }
      return [...rows, ['加班时长', workDays]];
    },
  },
  REPORT_MEND: {
    name: '补卡',
    about: ({ reasonName }, { punchTime, punchTypeName }) => [
      // A moment, also where it is midnight of universal time.
      ['打卡日期', punchTime && dayjs(punchTime).format('YYYY-MM-DD')],
      ['打卡时间', punchTime && dayjs(punchTime).format('H:mm')],
      ['打卡类型', punchTypeName || '无'],
      ['缺卡原因', reasonName],
    ],
  },
  SHIFT_EX: {
    name: '调班',
    about: typeAndReason,
    period: ({ fromDate, fromShiftObjectName, toDate, toShiftObjectName }) => [
      '原班次:',
      ['日期', getDate(fromDate)],
      ['班次', fromShiftObjectName],
      '换班为:',
      ['日期', getDate(toDate)],
      ['班次', toShiftObjectName],
    ],
  },
  OFF_EX: {
    name: '调休',
    about: typeAndReason,
    period: ({ workDateFrom, workDateEnd, offDateFrom, offDateEnd }) => [
      '调休后的工作日期:',
      ['开始日期', getDate(workDateFrom)],
      ['截止日期', getDate(workDateEnd)],
      '调休后的休息日期:',
      ['开始日期', getDate(offDateFrom)],
      ['截止日期', getDate(offDateEnd)],
      ['请假时长', daysBetween(workDateFrom, workDateEnd)],
    ],
  },
};

function typeAndReason({ askTypeName, reasonName }: TimeAskDetail): ReadRow[] {
  return [
    ['类型', askTypeName],
    ['原因', reasonName],
  ];
}

/** The rest of a title that begins with the kind's name. */
export const timeAskName = ({ askTypeId }: TimeAskDetail) =>
  (askTypeId && TIME_ASK_KINDS[askTypeId]?.name) ?? '时间';
