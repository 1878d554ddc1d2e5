import type { Leave } from '@vorund/korvo-time-model/lib/records/timeAsk';
import { useEffect, useState } from 'react';
import { AppText } from '../../../components/AppText';
import { countWorkDays } from './dayCount';

/** For a request that doesn't say how many days it takes: they are counted by the calendar of who looks. */
export function LeaveLength({ leave }: { leave: Leave }) {
  const [days, setDays] = useState<number>();

  useEffect(() => {
    void countWorkDays({
      timeLengthType: Number(leave.timeLengthType ?? 0),
      dateStart: leave.dateFrom,
      dateEnd: leave.dateTo,
      partialDaysType: Number(leave.partialDaysType ?? 0),
      partialDayHours: Number(leave.partialDayHours ?? 0),
      halfDay: Number(leave.halfDay ?? 0),
    }).then((answer) => setDays(answer?.data));
  }, [leave]);

  return <AppText>{days !== undefined && `${days}天`}</AppText>;
}
