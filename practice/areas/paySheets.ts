import type { CacheSnapshot, PayRow, PaySheetPeriod } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import type { basicApi, payrollApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { Refusal } from '../refusal';
import { type Company, nameIn } from '../world/company';
import { inAnotherOrder } from '../world/inAnotherOrder';
import { sendPayAdvices } from '../world/payAdvice';
import { PAY_SHEETS, payCalculator, usualPay } from '../world/payElements';
import {
  findPeriod,
  type KeptPeriod,
  openDraft,
  PAID,
  payMonths,
  payrollOf,
  periodsOf,
  totalsOf,
} from '../world/payroll';
import type { Session } from '../world/sessions';

const LOCKED = 20;

const record = ({ rows, draft, ...period }: KeptPeriod, shown = rows): PaySheetPeriod => ({
  ...period,
  ...totalsOf(shown),
});

/** Changes that were not saved are dropped. */
const setStatus = (statusId: number) => (fields: { paySheetPeriodId?: unknown }, session: Session) => {
  const period = findPeriod(session.company, fields.paySheetPeriodId);
  period.statusId = statusId;
  period.draft = undefined;
};

/** Until a sheet is frozen, people stand in it with the name and the unit that they have today. */
function asEmployed({ employees, orgs }: Company, rows: PayRow[]): PayRow[] {
  const employed = new Map(employees.map((employee) => [employee.enoId, employee]));
  return rows.map((row) => {
    const { fullname: name, orgId } = employed.get(String(row.enoId)) ?? {};
    return name ? { ...row, name, orgName: nameIn(orgs, orgId) } : row;
  });
}

const runningTasks = new Set<string>();

/** Long work is done at once, but reported as done only when it is asked for again. */
function startTask({ company }: Session) {
  const taskId = company.newId();
  runningTasks.add(company.id + taskId);
  return taskId;
}

/** Whether work that takes the services long is done. */
export const tasks = play<typeof basicApi>({
  sysImportResultGet: ({ taskId }, { company }) => ({
    isFinished: runningTasks.delete(company.id + taskId) ? 0 : 1,
  }),
});

/** The pay sheets of each month, and the copies in which they are edited. */
export const paySheets = play<typeof payrollApi>({
  payOrgPayMonthListGet: (_, { company }) => payMonths(company),
  payOrgBeginMonthSet(_, { company }) {
    payrollOf(company).months = 1;
  },
  /** The next month begins with the people and the pay of the one that is left. */
  payOrgGoNextMonth({ year, month }, { company }) {
    const left = periodsOf(company, year, month);
    if (left.some(({ statusId = 0 }) => statusId < LOCKED)) throw new Refusal('本月还有薪酬表未冻结');
    const payroll = payrollOf(company);
    payroll.months++;
    payroll.ahead++;
    const [next] = payMonths(company);
    for (const period of periodsOf(company, next.year, next.seqInYear)) {
      period.rows = left.find(({ paySheetId }) => paySheetId === period.paySheetId)?.rows ?? period.rows;
    }
  },
  payOrgBackToPrevMonth({ year, month }, { company }) {
    const payroll = payrollOf(company);
    payroll.periods.delete(`${year}-${month}`);
    payroll.months--;
    payroll.ahead--;
  },
  payOrgMonthPaySheetPeriodListGet: ({ year, month }, { company }) =>
    periodsOf(company, year, month).map((period) => record(period)),
  paySheetGet: ({ paySheetObjectId }) =>
    PAY_SHEETS.find(({ paySheetId }) => paySheetId === Number(paySheetObjectId)) ?? null,

  paySheetPeriodStatusCloseSet: setStatus(LOCKED),
  paySheetPeriodStatusOpenSet: setStatus(10),
  paySheetPeriodStatusClosePaidSet(fields, session) {
    setStatus(PAID)(fields, session);
    const { company } = session;
    const { rows, payPeriod } = findPeriod(company, fields.paySheetPeriodId);
    const [year, seqInYear] = String(payPeriod?.id).split('-').map(Number);
    const paid = new Set(rows.map(({ enoId }) => enoId));
    const people = company.employees.filter(({ enoId }) => paid.has(enoId));
    sendPayAdvices(company, { year, seqInYear }, people);
  },
  paySheetPeriodStatusCloseUnPaidSet: setStatus(LOCKED),
  paySheetPeriodDelete({ paySheetPeriodId }, { company }) {
    const period = findPeriod(company, paySheetPeriodId);
    for (const periods of payrollOf(company).periods.values()) {
      if (periods.includes(period)) periods.splice(periods.indexOf(period), 1);
    }
  },

  /** Who opens it again finds the changes there. */
  paySheetCacheOpen({ paySheetPeriodId }, { company }): CacheSnapshot {
    const period = findPeriod(company, paySheetPeriodId);
    const rows = period.draft ?? period.rows;
    period.draft = Number(period.statusId) < LOCKED ? asEmployed(company, rows) : rows;
    const { elements } = payrollOf(company);
    const bonus = elements.find(({ tableName }) => tableName === 'ern_bonus');
    return {
      paySheetPeriod: {
        ...record(period, period.draft),
        payRows: period.draft.map(({ payAmount }) => ({ payAmount })),
      },
      // Their order is the sheet's own: the steps to the next person go by it.
      payRows: period.draft.map((row) => ({
        ...row,
        elementDatas: inAnotherOrder(row, row.elementDatas ?? []),
      })),
      showElements: elements.map(({ pipes, ...element }) => ({
        ...element,
        pipes: pipes?.filter(({ paySheetId }) => paySheetId === period.paySheetId),
      })),
      paidPayAdvances: [{ earnEid: bonus?.id, varColId: bonus?.columns?.[1].id }],
    };
  },
  /** Takes deleted elements out of everybody's pay. */
  paySheetCacheRefresh({ paySheetPeriodId }, { company }) {
    const period = openDraft(company, paySheetPeriodId);
    const names = new Set(payrollOf(company).elements.map(({ tableName }) => tableName));
    period.draft = period.draft.map((row) => ({
      ...row,
      elementDatas: row.elementDatas?.filter(({ name }) => names.has(name)),
    }));
  },
  paySheetCacheEnosAdd({ paySheetPeriodId, enoIds }, { company }) {
    const period = openDraft(company, paySheetPeriodId);
    const calculate = payCalculator(payrollOf(company).elements, period.paySheetId);
    const listed = new Set(period.draft.map(({ enoId }) => enoId));
    const added = company.employees
      .filter(({ enoId }) => enoIds.map(String).includes(enoId) && !listed.has(enoId))
      .map(({ enoId, pno, fullname, orgId }, place) =>
        calculate({
          enoId,
          pno,
          name: fullname,
          orgName: nameIn(company.orgs, orgId),
          elementDatas: usualPay(place),
        }),
      );
    period.draft = [...period.draft, ...added];
  },
  paySheetCacheEnoDelete({ paySheetPeriodId, enoId }, { company }) {
    const period = openDraft(company, paySheetPeriodId);
    period.draft = period.draft.filter((row) => row.enoId !== String(enoId));
  },
  paySheetCacheEnoPayGet: ({ paySheetPeriodId, enoId }, { company }) =>
    openDraft(company, paySheetPeriodId).draft.find((row) => row.enoId === String(enoId)) ?? null,
  paySheetCacheEnoPaySet({ paySheetPeriodId, payData }, { company }) {
    const period = openDraft(company, paySheetPeriodId);
    const calculate = payCalculator(payrollOf(company).elements, period.paySheetId);
    const changed = new Map((payData as PayRow[]).map((row) => [row.enoId, row]));
    period.draft = period.draft.map((row) => {
      const taken = changed.get(row.enoId);
      return taken ? calculate(taken) : row;
    });
  },
  paySheetCacheCalulate({ paySheetPeriodId }, session) {
    const period = openDraft(session.company, paySheetPeriodId);
    const { elements } = payrollOf(session.company);
    period.draft = period.draft.map(payCalculator(elements, period.paySheetId));
    return startTask(session);
  },
  paySheetCacheSave({ paySheetPeriodId }, session) {
    const period = openDraft(session.company, paySheetPeriodId);
    period.rows = period.draft;
    return startTask(session);
  },
  paySheetCacheClose({ paySheetPeriodId }, { company }) {
    findPeriod(company, paySheetPeriodId).draft = undefined;
  },
});
