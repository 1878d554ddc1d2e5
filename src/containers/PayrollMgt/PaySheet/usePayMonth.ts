import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { PayMonth, PaySheetPeriod } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { succeeded } from '@vorund/korvo-util';
import { useRef } from 'react';
import { showErrorToast } from '../../../components/toast';
import { writeAudit } from '../../../helpers/audit';
import { getToday } from '../../../helpers/dates';
import { readList } from '../../../helpers/read';
import { run } from '../../../helpers/store';
import { payOrgAudit } from '../audit';

/** The pay sheets of one month, among all months that have any. */
export interface ShownMonth {
  /** The newest comes first. */
  months: PayMonth[];
  year: number;
  month: number;
  periods: PaySheetPeriod[];
  /** Whether this is the month that is being paid now. */
  isNewest: boolean;
}

type Choice = Pick<ShownMonth, 'year' | 'month' | 'isNewest'>;

interface Known {
  months?: PayMonth[];
  choice?: Choice;
}

async function readMonths() {
  const audit = payOrgAudit('获取薪酬月度列表');
  return readList<PayMonth>({ action: payroll.payOrgPayMonthListGet({ effectDate: null }), audit });
}

/** A company that has never paid anybody begins with this month. */
async function beginThisMonth(): Promise<Choice | undefined> {
  const today = getToday();
  const [year, month] = [today.year(), today.month() + 1];
  writeAudit(payOrgAudit('加载初始化月度'));
  const answer = await run(payroll.payOrgBeginMonthSet({ year, month }));
  if (succeeded(answer)) return { year, month, isNewest: true };
  showErrorToast(answer, '初始化失败');
}

const newestOf = ([newest]: PayMonth[]) => ({
  year: newest.year,
  month: newest.seqInYear,
  isNewest: true,
});

/** Gives what reads the month, for `Loaded`, and what chooses which one it reads from then on. */
export function usePayMonth() {
  const known = useRef<Known>({});
  const picked = useRef<Choice>(undefined);

  async function load(): Promise<ShownMonth | undefined> {
    // `startAnew` may replace it while this reads.
    const now = known.current;
    now.months ??= await readMonths();
    const { months } = now;
    if (!months) return;
    const shown = picked.current ?? now.choice ?? (months.length ? newestOf(months) : await beginThisMonth());
    if (!shown) {
      // The month may have begun though the answer was lost, so the months are read again.
      now.months = undefined;
      return;
    }
    const { year, month } = shown;
    const audit = picked.current
      ? payOrgAudit('加载薪酬期间', `加载薪酬期间${year}-${month}`)
      : payOrgAudit('根据日期获取薪酬表期间', `根据日期${year}-${month}获取薪酬表期间`);
    const busy = picked.current && '正在加载';
    picked.current = undefined;
    const action = payroll.payOrgMonthPaySheetPeriodListGet({ year, month });
    const periods = await readList<PaySheetPeriod>({ action, audit, busy });
    if (!periods) return;
    now.choice = shown;
    return { months, periods, ...shown };
  }

  return {
    load,
    pick(next: Choice) {
      picked.current = next;
    },
    /** Forgets which months there are: one has been added or taken back. */
    startAnew() {
      known.current = {};
    },
  };
}
