import type { Leave } from '@vorund/korvo-time-model/lib/records/timeAsk';
import { useEffect, useState } from 'react';
import { AppText } from '../../../components/AppText';
import { countWorkDays } from './dayCount';

/** For a request that doesn't say how many days it takes: they are counted by the calendar of who looks. */
export function LeaveLength({ leave }: { leave: Leave }) {
  const [days, setDays] = useState<number>();

  useEffect(() => {
    void countWorkDays({
      timeLengthType: Number(leave.timeLengthType),
      dateStart: leave.dateFrom,
      dateEnd: leave.dateTo,
      partialDaysType: Number(leave.partialDaysType),
      partialDayHours: Number(leave.partialDayHours),
      halfDay: Number(leave.halfDay),
    }).then((answer) => setDays(answer?.data));
  }, [leave]);

  return <AppText>{days !== undefined && `${days}天`}</AppText>;
}
