import { timeModelActions as time } from '@vorund/korvo-time-model/lib/actions';
import { type Asked, read } from '../../../helpers/read';
import { getState } from '../../../helpers/store';
import type { Source } from './LookupRow';
import type { PartialDays } from './partialDays';

interface Days extends PartialDays {
  dateStart?: string;
  dateEnd?: string;
}

const ownEnoId = () => getState().user.session?.enoId;

const auditOf = (subject: string, { dateStart, dateEnd, ...partial }: Days) => ({
  methodName: '获取工作日数',
  content:
    `手机端：获取${subject}, 从${dateStart}到${dateEnd}, 部分天类型 ${partial.partialDaysType},` +
    `部分半天小时数 ${partial.partialDayHours}, 半天标志 ${partial.halfDay} 的工作日数`,
});

/** Where no day counts, a service may leave out the number. */
async function count(asked: Asked<number | null>) {
  const answer = await read(asked);
  return answer && { ...answer, data: answer.data ?? 0 };
}

/** Has the service count the days of a leave. */
export function countWorkDays({ timeLengthType, ...days }: Days & { timeLengthType: number }) {
  const enoId = ownEnoId();
  return count({
    action: time.timeAskWorkDaysGet({ enoId, timeLengthType, ...days }),
    audit: auditOf(`雇佣号 ${enoId}, 时长类型 ${timeLengthType}`, days),
  });
}

/** Has the service count the days of overtime. */
export function countOvertimeDays({ workDayHours, ...days }: Days & { workDayHours: string | number }) {
  const enoId = ownEnoId();
  return count({
    action: time.timeAskOvertimeDaysGet({ enoId, workDayHours, ...days }),
    audit: auditOf(`雇佣号 ${enoId}`, days),
  });
}

/** Days can be counted once both ends of their period are known, and in order. */
export function daysOf(
  start: string | undefined,
  end: string | undefined,
  countDays: (start: string, end: string) => ReturnType<typeof countWorkDays>,
): Source<number> {
  if (!start || !end) return {};
  if (end < start) return { missing: '截止日期必须大于开始日期' };
  return { ask: () => countDays(start, end) };
}
