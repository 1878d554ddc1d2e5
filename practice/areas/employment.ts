import type { EnoAssignment, EnoSummary } from '@vorund/korvo-hr-model/lib/records/eno';
import { capitalize } from '@vorund/korvo-util';
import type { basicApi, hrApi } from '@vorund/korvo-ws-api';
import { notify } from '../chat/notify';
import { play } from '../play';
import { Refusal } from '../refusal';
import { type Company, type Employee, nameIn } from '../world/company';
import { now } from '../world/dates';
import { ASSIGNMENTS, type AssignmentKind, employmentOf } from '../world/employmentFile';
import { joinNames } from '../world/joinNames';
import type { Session } from '../world/sessions';
import { salaryNow } from './salaries';

/** An assignment with the names of what it is to. */
function named(company: Company, row: EnoAssignment): EnoAssignment {
  const { orgs, jobs, positions, locations, employees } = company;
  const position = positions.find(({ id }) => id === row.posId);
  const boss = employees.find(({ pid }) => pid === row.reportToPid);
  return {
    ...joinNames(row),
    orgName: nameIn(orgs, row.orgId ?? position?.orgId),
    jobName: nameIn(jobs, row.jobId ?? boss?.jobId),
    posName: position?.name,
    locName: nameIn(locations, row.locId),
    reportToPersonName: boss?.fullname,
  };
}

type Reading = (company: Company, employee: Employee) => unknown;

const rowsOf =
  (kind: AssignmentKind) =>
  (company: Company, employee: Employee): EnoAssignment[] =>
    employmentOf(company, employee)[kind].map((row) => named(company, row));

/** What can be read of an employment, by its owner and by who keeps the records. */
const READINGS: Record<string, Reading> = {
  Get: (company, employee): EnoSummary => {
    const { basic, instance } = employmentOf(company, employee);
    return {
      basic: joinNames(basic),
      instance: joinNames(instance),
      salary: salaryNow(company, employee),
      orgs: rowsOf('org')(company, employee),
      jobs: rowsOf('job')(company, employee),
      poses: rowsOf('pos')(company, employee),
      reportTos: rowsOf('reportTo')(company, employee),
      locs: rowsOf('loc')(company, employee),
      payMethods: rowsOf('payMethod')(company, employee),
    };
  },
  BasicGet: (company, employee) => joinNames(employmentOf(company, employee).basic),
  InstanceGet: (company, employee) => joinNames(employmentOf(company, employee).instance),
  ...Object.fromEntries(ASSIGNMENTS.map((kind) => [`${capitalize(kind)}ListGet`, rowsOf(kind)])),
};

/** Most operations name the employment, some the person. */
function findEmployee({ company }: Session, { enoId, pid }: { enoId?: unknown; pid?: unknown }) {
  const employee = company.employees.find((one) => one.enoId === String(enoId) || one.pid === String(pid));
  if (!employee) throw new Refusal('雇佣记录不存在或已被删除');
  return employee;
}

type Body = Record<string, unknown>;

const readings = Object.fromEntries(
  Object.entries(READINGS).flatMap(([name, read]) => [
    [`myEno${name}`, (_: Body, { company, me }: Session) => read(company, me)],
    [`eno${name}`, (body: Body, session: Session) => read(session.company, findEmployee(session, body))],
  ]),
);

/** Everywhere else people go by their primary unit and job, also where they are signed in. */
function settle(company: Company, employee: Employee) {
  const { org, job } = employmentOf(company, employee);
  const primaryOf = (rows: EnoAssignment[]) => rows.find(({ isPrimary, dateTo }) => isPrimary && !dateTo);
  employee.orgId = String(primaryOf(org)?.orgId ?? employee.orgId);
  employee.jobId = String(primaryOf(job)?.jobId ?? employee.jobId);
  notify(employee, company, 'auth#sessionreload', {});
}

/** The six kinds of assignment are changed in the same ways. */
function changesOf(kind: AssignmentKind) {
  const idKey = kind === 'reportTo' ? 'reportToId' : `${kind}Id`;
  const storedKey = kind === 'reportTo' ? 'reportToPid' : idKey;
  const find = (body: Body, session: Session) => {
    const rows = employmentOf(session.company, findEmployee(session, body))[kind];
    const row = rows.find(({ id }) => id === String(body.id ?? body.recId));
    if (!row) throw new Refusal('记录不存在或已被删除');
    return { row, rows };
  };
  const changes: Record<string, (body: Body, session: Session) => void> = {
    Add(body, session) {
      const rows = employmentOf(session.company, findEmployee(session, body))[kind];
      const isPrimary = rows.some(({ dateTo }) => !dateTo) ? 0 : 1;
      const proportion = isPrimary;
      const dateFrom = String(body.effectDate ?? now());
      rows.push({
        id: session.company.newId(),
        [storedKey]: String(body[idKey]),
        isPrimary,
        proportion,
        dateFrom,
      });
    },
    Change: (body, session) =>
      void Object.assign(find(body, session).row, { [storedKey]: String(body[idKey]) }),
    InactiveSet: (body, session) => void Object.assign(find(body, session).row, { dateTo: now() }),
    ActiveSet: (body, session) => void Object.assign(find(body, session).row, { dateTo: undefined }),
    PrimarySet(body, session) {
      const { row, rows } = find(body, session);
      for (const one of rows) one.isPrimary = one === row ? 1 : 0;
    },
    ProportionsUpdate(body, session) {
      for (const { id, proportion } of body[`eno${capitalize(kind)}s`] as EnoAssignment[]) {
        find({ ...body, id }, session).row.proportion = proportion;
      }
    },
    Delete(body, session) {
      const { row, rows } = find(body, session);
      rows.splice(rows.indexOf(row), 1);
    },
  };
  return Object.entries(changes).map(([name, change]) => [
    `eno${capitalize(kind)}${name}`,
    (body: Body, session: Session) => {
      change(body, session);
      settle(session.company, findEmployee(session, body));
    },
  ]);
}

/** What people are employed as, and on which terms. */
export const employment = {
  ...play<typeof hrApi>({
    ...readings,
    ...Object.fromEntries(ASSIGNMENTS.flatMap(changesOf)),
    enoBasicUpdate: ({ enoBasic }, session) =>
      void Object.assign(employmentOf(session.company, findEmployee(session, enoBasic)).basic, enoBasic),
    enoBasicListGet(body, session) {
      const file = employmentOf(session.company, findEmployee(session, body));
      return [file.basic, ...(file.pastBasics ?? [])].map(joinNames);
    },
    enoBasicChange({ enoBasic }, session) {
      const file = employmentOf(session.company, findEmployee(session, enoBasic));
      file.pastBasics = [{ ...file.basic, dateTo: now() }, ...(file.pastBasics ?? [])];
      file.basic = { ...enoBasic, id: session.company.newId(), dateFrom: now() };
    },
    enoBasicChangeCancel(body, session) {
      const file = employmentOf(session.company, findEmployee(session, body));
      const last = file.pastBasics?.shift();
      if (!last) throw new Refusal('没有可以撤销的变更');
      file.basic = { ...last, dateTo: undefined };
    },
    enoInstanceUpdate: ({ instance }, session) =>
      void Object.assign(employmentOf(session.company, findEmployee(session, instance)).instance, instance),
    employeeEnosGet: ({ pid }, session) => {
      const { enoId, fullname } = findEmployee(session, { pid });
      return [{ id: enoId, pid, name: fullname }];
    },
  }),
  ...play<typeof basicApi>({
    sysDomainOptionValueGet: ({ optionId }, { company }) => company.options[optionId] ?? null,
  }),
};
