import { timeModelActions as time } from '@vorund/korvo-time-model/lib/actions';
import type { AttendanceRecord } from '@vorund/korvo-time-model/lib/records/punch';
import { readList } from '../../../helpers/read';
import { instantsOf, writtenPeriod } from '../period';
import { type Attendance, daysOf, type Range, type Records } from './attendance';

const QUERIES = [
  { ask: time.timeReportAttendQuery, methodName: '出勤跟踪查询' },
  { ask: time.timeReportLeaveQuery, methodName: '请假查询' },
  { ask: time.timeReportDutyLeaveQuery, methodName: '因公缺勤查询' },
  { ask: time.timeReportPunchAbnormalQuery, methodName: '异常打卡查询' },
];

/** Nothing when none of it could be read. */
export async function readAttendance(range: Range): Promise<Attendance | undefined> {
  const period = instantsOf(...daysOf(range));
  const lists: Records[] = await Promise.all(
    QUERIES.map(({ ask, methodName }) =>
      readList<AttendanceRecord>({
        action: ask(period),
        audit: {
          uiId: 'Std.Desktop.TimeDashboard',
          scId: 'Std.ClassTimeReport',
          methodName,
          content: `手机端: ${methodName}, ${writtenPeriod(period)}`,
        },
      }),
    ),
  );
  const [present, leaves, duties, abnormals] = lists;
  return lists.some(Boolean) ? { present, leaves, duties, abnormals } : undefined;
}
