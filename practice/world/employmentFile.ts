import type { EnoAssignment, EnoBasic, EnoInstance } from '@vorund/korvo-hr-model/lib/records/eno';
import type { Company, Employee, Org } from './company';
import { hiringOf } from './personFile';

export const ASSIGNMENTS = ['org', 'job', 'pos', 'loc', 'reportTo', 'payMethod'] as const;
export type AssignmentKind = (typeof ASSIGNMENTS)[number];

/** The terms of an employment, and what it is assigned to. */
interface EmploymentFile extends Record<AssignmentKind, EnoAssignment[]> {
  basic: EnoBasic;
  /** The newest first. */
  pastBasics?: EnoBasic[];
  instance: EnoInstance;
}

const files = new WeakMap<Employee, EmploymentFile>();

/** Opened when it is first asked for. The same person always has the same one. */
export function employmentOf(company: Company, employee: Employee): EmploymentFile {
  const known = files.get(employee);
  if (known) return known;
  const { newId } = company;
  const { enoId, pid, orgId, jobId, posId, locationId } = employee;
  const { turn, hired } = hiringOf(company, employee);
  const employDate = hired.format('YYYY-MM-DD');
  const boss = leaderAbove(company, employee);
  const since = (assignment: EnoAssignment): EnoAssignment[] => [
    { ...assignment, id: newId(), isPrimary: 1, dateFrom: employDate },
  ];
  const shared = { proportion: 1 };
  const contractSalary = 6000 + (turn % 20) * 800;
  const file: EmploymentFile = {
    org: since({ orgId, ...shared }),
    job: [
      ...since({ jobId, ...shared }),
      {
        id: newId(),
        jobId: company.jobs.find(({ name }) => name === '行政专员')?.id,
        isPrimary: 0,
        proportion: 1,
        dateFrom: employDate,
        dateTo: hired.add(1, 'year').format('YYYY-MM-DD'),
      },
    ],
    pos: since({ posId, ...shared }),
    loc: since({ locId: locationId, ...shared }),
    reportTo: boss === employee ? [] : since({ reportToPid: boss.pid }),
    payMethod: since({ payMethodId: '1' }),
    basic: { id: newId(), enoId, pid, statusId: '1', workTimeTypeId: '1', dateFrom: employDate },
    instance: {
      id: newId(),
      pid,
      employOrgId: company.orgs[0]?.id,
      employDate,
      employTypeId: '1',
      firstEmploymentTypeId: turn % 3 ? '1' : '2',
      nonFullTime: 0,
      contractMonthes: 36,
      contractSalary,
      probationMonthes: 3,
      probationSalary: contractSalary * 0.8,
    },
  };
  files.set(employee, file);
  return file;
}

/** Who is in charge of a unit: the first whose position belongs to it, or, where there are none, who is there. */
export function leaderOf({ positions, employees }: Company, { id }: Org) {
  const seats = new Set(positions.filter(({ orgId }) => orgId === id).map((position) => position.id));
  return employees.find(({ posId }) => seats.has(posId)) ?? employees.find(({ orgId }) => orgId === id);
}

/** Leaders answer to the leader above. */
function leaderAbove(company: Company, employee: Employee): Employee {
  const { orgs, employees } = company;
  let org = orgs.find(({ id }) => id === employee.orgId);
  while (org) {
    const leader = leaderOf(company, org);
    if (leader?.userId && leader !== employee) return leader;
    org = orgs.find(({ id }) => id === org?.parentId);
  }
  return employees[0];
}

/** Who decides what somebody asks for: whom they report to, as long as that one is there. */
export function managerOf(company: Company, employee: Employee): Employee {
  const boss = employmentOf(company, employee).reportTo.find(({ isPrimary, dateTo }) => isPrimary && !dateTo);
  const found = company.employees.find(({ pid }) => pid === boss?.reportToPid);
  return found?.userId ? found : leaderAbove(company, employee);
}

/** The file of a newcomer: the unit, and the first day. */
export function beginEmployment({ newId, orgs }: Company, employee: Employee, employDate: string) {
  const { pid, enoId, orgId } = employee;
  files.set(employee, {
    org: [{ id: newId(), orgId, isPrimary: 1, proportion: 1, dateFrom: employDate }],
    job: [],
    pos: [],
    loc: [],
    reportTo: [],
    payMethod: [],
    basic: { id: newId(), enoId, pid, statusId: '1', dateFrom: employDate },
    instance: { id: newId(), pid, employOrgId: orgs[0]?.id, employDate },
  });
}
