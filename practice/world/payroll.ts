import type { PayElement, PayRow, PaySheetPeriod } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import type { PayAsk } from '@vorund/korvo-payroll-model/lib/records/request';
import dayjs from 'dayjs';
import { Refusal } from '../refusal';
import { type Company, type Employee, nameIn } from './company';
import { nameAt } from './names';
import { KINDS, PAY_SHEETS, payCalculator, payElements, usualPay } from './payElements';

export interface KeptPeriod extends PaySheetPeriod {
  id: string;
  rows: PayRow[];
  /** The copy that is open for editing. */
  draft?: PayRow[];
}

interface Payroll {
  elements: PayElement[];
  /** How many months there have been; the newest is the current one. */
  months: number;
  /** A day of the month that was current at first. It stays so, whatever the day, until somebody goes on. */
  began: dayjs.Dayjs;
  /** How many months somebody has gone on since. */
  ahead: number;
  periods: Map<string, KeptPeriod[]>;
  rows: PayRow[][];
}

export type PayMonth = Pick<PayAsk, 'year' | 'seqInYear'>;

const MONTHS_WITH_PAY = 18;
export const PAID = 50;
const GROUP = 5000;
const DONE = 1000;

/** Those who came last are not on the sheet yet. */
const NEWCOMERS = 3;

const payrolls = new WeakMap<Company, Payroll>();

const monthsAgo = (back: number, from = dayjs()) => {
  const month = from.subtract(back, 'month');
  return { id: month.format('YYYYMM'), year: month.year(), seqInYear: month.month() + 1 };
};

export function payrollOf(company: Company): Payroll {
  let payroll = payrolls.get(company);
  if (!payroll) {
    const elements = payElements();
    const isNew = company.employees.length < 2;
    const months = isNew ? 0 : MONTHS_WITH_PAY;
    payroll = { elements, months, began: dayjs(), ahead: 0, periods: new Map(), rows: [] };
    payrolls.set(company, payroll);
  }
  return payroll;
}

/** Made when first asked for, and the same in every month until somebody changes them. */
function rowsOf(company: Company): PayRow[][] {
  const payroll = payrollOf(company);
  if (payroll.rows.length === 0) {
    const people = company.employees
      .slice(0, company.employees.length > NEWCOMERS ? -NEWCOMERS : undefined)
      .map(({ enoId, pno, fullname, orgId }) => ({
        enoId,
        pno,
        name: fullname,
        orgName: nameIn(company.orgs, orgId),
      }));
    const group = Array.from({ length: GROUP }, (_, place) => ({
      enoId: `9${place}`,
      pno: `JT${String(place).padStart(4, '0')}`,
      name: nameAt(place).fullname,
      orgName: `第${(place % 40) + 1}事业部`,
    }));
    payroll.rows = [people, group].map((members, sheet) => {
      const calculate = payCalculator(payroll.elements, PAY_SHEETS[sheet].paySheetId);
      // Thousands share what they are paid: it is replaced when it changes, never changed in place.
      const kinds = Array.from({ length: KINDS }, (_, place) =>
        calculate({ elementDatas: usualPay(place), ...(place % 40 === 7 && { payAmountDone: DONE }) }),
      );
      return members.map((member, place) => ({ ...kinds[place % KINDS], ...member }));
    });
  }
  return payroll.rows;
}

/** The newest month comes first. */
export function payMonths(company: Company) {
  const { months, began, ahead } = payrollOf(company);
  return Array.from({ length: months }, (_, back) => monthsAgo(back - ahead, began));
}

export function periodsOf(company: Company, year: unknown, month: unknown): KeptPeriod[] {
  const { periods } = payrollOf(company);
  const key = `${year}-${month}`;
  const kept = periods.get(key);
  if (kept) return kept;
  const [current] = payMonths(company);
  const isCurrent = key === `${current?.year}-${current?.seqInYear}`;
  const made = rowsOf(company).map((rows, sheet) => ({
    id: company.newId(),
    ...PAY_SHEETS[sheet],
    statusId: isCurrent ? 10 : PAID,
    rows,
    payPeriod: { id: key },
  }));
  periods.set(key, made);
  return made;
}

/** What a month's pay sheets have for somebody. */
export const payRowOf = (company: Company, { enoId }: Employee, { year, seqInYear }: PayMonth) =>
  periodsOf(company, year, seqInYear)
    .map(({ rows }) => rows.find((row) => row.enoId === enoId))
    .find(Boolean);

/** Until the newest month is paid, there is only an advance. */
export function isStillToBePaid(company: Company, { id, year, seqInYear }: PayMonth & { id: string }) {
  const [sheet] = periodsOf(company, year, seqInYear);
  return id === payMonths(company)[0]?.id && sheet?.statusId !== PAID;
}

export function findPeriod(company: Company, id: unknown): KeptPeriod {
  const period = [...payrollOf(company).periods.values()].flat().find((one) => one.id === String(id));
  if (!period) throw new Refusal('薪酬表不存在或已被删除');
  return period;
}

export function openDraft(company: Company, id: unknown): KeptPeriod & { draft: PayRow[] } {
  const period = findPeriod(company, id);
  if (!period.draft) throw new Refusal('薪酬表缓存已失效');
  return period as KeptPeriod & { draft: PayRow[] };
}

export function totalsOf(rows: PayRow[]) {
  const sum = (name: string) => {
    const total = rows.reduce((all, { pay }) => {
      const value = pay?.dataColumns?.find((one) => one.name === name)?.values?.[0];
      return all + Number(value ?? 0);
    }, 0);
    return Number(total.toFixed(2));
  };
  return { grossEarn: sum('gross_earn'), netPay: sum('net_pay') };
}
