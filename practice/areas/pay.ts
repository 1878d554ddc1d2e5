import type { payrollApi } from '@vorund/korvo-ws-api';
import dayjs from 'dayjs';
import { play } from '../play';

const MONTHS_WITH_PAY = 18;

export const pay = play<typeof payrollApi>({
  /** The newest month comes first. */
  payOrgPayMonthListGet: () =>
    Array.from({ length: MONTHS_WITH_PAY }, (_, back) => {
      const month = dayjs().subtract(back, 'month');
      return { id: month.format('YYYYMM'), year: month.year(), seqInYear: month.month() + 1 };
    }),
});
