import type { CacheSnapshot, PayRow, PaySheetPeriod } from '@vorund/korvo-payroll-model/lib/records/paySheet';
import type { payrollApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { Refusal } from '../refusal';
import { type Company, nameIn } from '../world/company';
import { nameAt } from '../world/names';
import type { Session } from '../world/sessions';

interface KeptPeriod extends PaySheetPeriod {
  id: string;
  rows: PayRow[];
}

const periods = new WeakMap<Company, KeptPeriod[]>();

const ELEMENTS = 10;
const VARIABLES = 6;
const MANY = 5000;

const column = (name: string, nameConcept: string, value: number) => ({ name, nameConcept, values: [value] });

function payRow(enoId: string, pno: string, name: string, orgName = '', place = 0): PayRow {
  const gross = 8000 + ((place * 137) % 9000);
  return {
    enoId,
    pno,
    name,
    orgName,
    payAmount: gross * 0.8,
    pay: {
      name: 'pay',
      dataColumns: [
        column('gross_earn', '应发', gross),
        column('deduction', '应扣', gross * 0.2),
        column('net_pay', '实发', gross * 0.8),
      ],
    },
    elementDatas: Array.from({ length: ELEMENTS }, (_, element) => ({
      name: `ern_${element}`,
      nameConcept: `项目${element + 1}`,
      dataColumns: Array.from({ length: VARIABLES }, (_, variable) =>
        column(`var_${variable}`, `变量${variable + 1}`, (gross / ELEMENTS) * (variable + 1)),
      ),
    })),
  };
}

function periodsOf(company: Company): KeptPeriod[] {
  let kept = periods.get(company);
  if (!kept) {
    const period = (paySheetName: string, rows: PayRow[]): KeptPeriod => {
      const id = company.newId();
      return { id, paySheetId: `${id}1`, paySheetName, statusId: 10, rows };
    };
    kept = [
      period(
        '苏州工资表',
        company.employees.map(({ enoId, pno, fullname, orgId }, place) =>
          payRow(enoId, pno, fullname, nameIn(company.orgs, orgId), place),
        ),
      ),
      period(
        '集团工资表',
        Array.from({ length: MANY }, (_, place) =>
          payRow(
            `9${place}`,
            `JT${String(place).padStart(4, '0')}`,
            nameAt(place).fullname,
            `第${(place % 40) + 1}事业部`,
            place,
          ),
        ),
      ),
    ];
    periods.set(company, kept);
  }
  return kept;
}

function periodRecord({ rows, ...period }: KeptPeriod): PaySheetPeriod {
  const sum = (name: string) =>
    rows.reduce((total, { pay }) => {
      const [value] = pay?.dataColumns?.find((one) => one.name === name)?.values ?? [];
      return total + Number(value ?? 0);
    }, 0);
  return { ...period, grossEarn: sum('gross_earn'), netPay: sum('net_pay') };
}

function find({ company }: Session, id: unknown): KeptPeriod {
  const period = periodsOf(company).find((one) => one.id === String(id));
  if (!period) throw new Refusal('薪酬表不存在或已被删除');
  return period;
}

const setStatus = (statusId: number) => (fields: { paySheetPeriodId?: unknown }, session: Session) => {
  find(session, fields.paySheetPeriodId).statusId = statusId;
};

export const paySheets = play<typeof payrollApi>({
  payOrgMonthPaySheetPeriodListGet: (_, { company }) => periodsOf(company).map(periodRecord),
  paySheetCacheOpen({ paySheetPeriodId }, session): CacheSnapshot {
    const period = find(session, paySheetPeriodId);
    const payRows = period.rows.map(({ payAmount }) => ({ payAmount }));
    return { paySheetPeriod: { ...periodRecord(period), payRows }, payRows: period.rows };
  },
  paySheetCacheEnoDelete({ paySheetPeriodId, enoId }, session) {
    const period = find(session, paySheetPeriodId);
    period.rows = period.rows.filter((row) => row.enoId !== String(enoId));
  },
  paySheetCacheSave: (_, { company }) => company.newId(),
  paySheetCacheClose: () => null,
  paySheetPeriodStatusCloseSet: setStatus(20),
  paySheetPeriodStatusOpenSet: setStatus(10),
  paySheetPeriodStatusClosePaidSet: setStatus(50),
  paySheetPeriodStatusCloseUnPaidSet: setStatus(20),
});
