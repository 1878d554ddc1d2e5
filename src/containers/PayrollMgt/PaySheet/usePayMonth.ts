import { payrollModelActions as payroll } from '@vorund/korvo-payroll-model/lib/actions';
import type { PayMonth, PaySheetPeriod } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import { succeeded } from '@vorund/korvo-util';
import { useRef } from 'react';
import { showErrorToast } from '../../../components/toast';
import { writeAudit } from '../../../helpers/audit';
import { getToday } from '../../../helpers/dates';
import { readList } from '../../../helpers/read';
import { run } from '../../../helpers/store';
import { whilePerforming } from '../../../helpers/underway';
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

type Choice = Pick<ShownMonth, 'year' | 'month'>;

interface Known {
  /** What is shown; a company's first month may still be beginning. */
  choice?: Choice | Promise<Choice | undefined>;
  /** What was known before the person chose this, until it is read. */
  before?: Known;
}

async function readMonths(busy?: string) {
  const audit = payOrgAudit('获取薪酬月度列表');
  return readList<PayMonth>({ action: payroll.payOrgPayMonthListGet({ effectDate: null }), audit, busy });
}

/** Whether the company pays this month now; nothing when that could not be read. */
export async function isPaidNow({ year, month }: Choice, busy: string) {
  const months = await readMonths(busy);
  return months && months[0]?.year === year && months[0].seqInYear === month;
}

/** A company that has never paid anybody begins with this month. */
async function beginThisMonth(): Promise<Choice | undefined> {
  const today = getToday();
  const [year, month] = [today.year(), today.month() + 1];
  writeAudit(payOrgAudit('加载初始化月度'));
  // Reads wait for it: another one would find no month, and begin it again.
  const answer = await whilePerforming(() => run(payroll.payOrgBeginMonthSet({ year, month })));
  if (succeeded(answer)) return { year, month };
  showErrorToast(answer, '初始化失败');
}

/** The month that is being paid now. */
async function chooseNewest(reading: Promise<PayMonth[] | undefined>): Promise<Choice | undefined> {
  const months = await reading;
  const [newest] = months ?? [];
  return newest ? { year: newest.year, month: newest.seqInYear } : months && beginThisMonth();
}

/** Gives what reads the month, for `Loaded`, and what chooses which one it reads from then on. */
export function usePayMonth() {
  const known = useRef<Known>({});

  /** Forgets which month was shown, as it may have been left or taken back. A `choice` stays in sight. */
  function startAnew(choice?: Choice) {
    known.current = { choice };
  }

  async function load(): Promise<ShownMonth | undefined> {
    // `startAnew` may replace it while this reads.
    const now = known.current;
    // Read each time: the company may have gone on since, and a step from the month it has left would skip one.
    const reading = readMonths();
    now.choice ??= chooseNewest(reading);
    const choice = await now.choice;
    if (!choice) {
      // The month may have begun though the answer was lost, so the months are read again.
      startAnew();
      return;
    }
    const { year, month } = choice;
    const { before } = now;
    now.before = undefined;
    const audit = before
      ? payOrgAudit('加载薪酬期间', `加载薪酬期间${year}-${month}`)
      : payOrgAudit('根据日期获取薪酬表期间', `根据日期${year}-${month}获取薪酬表期间`);
    const busy = before && '正在加载';
    const action = payroll.payOrgMonthPaySheetPeriodListGet({ year, month });
    const [months, periods] = await Promise.all([reading, readList<PaySheetPeriod>({ action, audit, busy })]);
    if (!months || !periods) {
      // The former month is still shown, and must not change by itself later.
      if (before && known.current === now) known.current = before;
      return;
    }
    const isShown = (one?: PayMonth) => one?.year === year && one.seqInYear === month;
    if (months.length && !months.some(isShown)) {
      // The company has gone back from it.
      now.choice = undefined;
      return load();
    }
    return { months, year, month, periods, isNewest: !months.length || isShown(months[0]) };
  }

  return {
    load,
    startAnew,
    pick(choice: Choice) {
      known.current = { choice, before: known.current };
    },
  };
}
