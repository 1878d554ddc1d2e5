import type { Employee as EmployeeRecord } from '@vorund/korvo-hr-model/lib/records/employee';
import type { Grade } from '@vorund/korvo-hr-model/lib/records/grade';
import type { Job } from '@vorund/korvo-hr-model/lib/records/job';
import type { Pos } from '@vorund/korvo-hr-model/lib/records/pos';
import type { CompanyUser, WorkLocation } from '@vorund/korvo-hr-model/lib/records/system';
import type { OrgTree, OrgTreeUnit } from '@vorund/korvo-hr-model/lib/records/tree';
import type { basicApi, hrApi } from '@vorund/korvo-ws-api';
import { play, StreamedList } from '../play';
import { Refusal } from '../refusal';
import { type Company, type Employee, type Job as JobHere, nameIn, type Org } from '../world/company';
import { now } from '../world/dates';
import { dicName } from '../world/dictionaries';
import { ROLES } from '../world/roles';

/** A record's versions have ids of their own, apart from the record's. */
const versionOf = (id: string) => `${id}1`;

const employeeRecord = ({ orgs }: Company, employee: Employee): EmployeeRecord => ({
  pid: employee.pid,
  pno: employee.pno,
  fullname: employee.fullname,
  genderId: employee.genderId,
  orgId: employee.orgId,
  orgName: nameIn(orgs, employee.orgId),
  primaryEnoId: employee.enoId,
});

/** The units below one, each followed by its own. */
function unitsBelow(orgs: Org[], parentId: string | undefined, depth: number): OrgTreeUnit[] {
  return orgs
    .filter((org) => org.parentId === parentId)
    .flatMap(({ id, name }) => [
      { objectId: id, objectName: name, parentObjectId: parentId ?? null, depth },
      ...unitsBelow(orgs, id, depth + 1),
    ]);
}

const jobRecord = ({ id, name, gradeId }: JobHere, { grades }: Company): Job => {
  const managerLevelId = managerLevelOf(nameIn(grades, gradeId));
  return {
    id: versionOf(id),
    jobId: id,
    name,
    managerLevelId,
    managerLevelName: dicName('code_manager_level', managerLevelId),
  };
};

/** M5 and M4 are the top, M1 the first level of management. */
const managerLevelOf = (grade = '') => ({ M5: '1', M4: '1', M3: '2', M2: '2', M1: '3' })[grade];

function findGrade({ grades }: Company, id: unknown) {
  const grade = grades.find((one) => one.id === String(id));
  if (!grade) throw new Refusal('职级不存在或已被删除');
  return grade;
}

export const organisation = {
  ...play<typeof hrApi>({
    treePrimaryGet: (_, { company }): OrgTree => ({ nodes: unitsBelow(company.orgs, undefined, 1) }),
    employeeListGet: (_, { company }) =>
      new StreamedList(company.employees.map((employee) => employeeRecord(company, employee))),
    employeeListGetWithUserId: (_, { company }): EmployeeRecord[] =>
      company.employees
        .filter(({ userId }) => userId)
        .map((employee) => ({ ...employeeRecord(company, employee), userId: employee.userId })),
    jobListGet: (_, { company }): Job[] => company.jobs.map((job) => jobRecord(job, company)),
    posListGet: (_, { company }): Pos[] =>
      company.positions.map(({ id, name, orgId, jobId }) => ({
        id: versionOf(id),
        posId: id,
        name,
        orgId,
        orgName: nameIn(company.orgs, orgId),
        jobId,
        jobName: nameIn(company.jobs, jobId),
      })),
  }),
  ...play<typeof basicApi>({
    sysGradeListGet: (_, { company }): Grade[] =>
      company.grades.map((grade) => ({
        ...grade,
        gradeSeriesName: dicName('code_grade_series', grade.gradeSeriesId),
      })),
    sysGradeAdd({ grade }, { company }) {
      company.grades.push({ ...grade, id: company.newId() });
    },
    sysGradeUpdate({ grade }, { company }) {
      Object.assign(findGrade(company, grade.id), grade);
    },
    sysGradeDelete({ gradeId }, { company }) {
      const grade = findGrade(company, gradeId);
      if (company.jobs.some((job) => job.gradeId === grade.id)) throw new Refusal('职级正在使用，不能删除');
      company.grades.splice(company.grades.indexOf(grade), 1);
    },
    sysGradeSeal({ gradeId }, { company }) {
      findGrade(company, gradeId).timeSealed = now();
    },
    sysGradeUnseal({ gradeId }, { company }) {
      findGrade(company, gradeId).timeSealed = undefined;
    },
    sysLocationListGet: (_, { company }): WorkLocation[] =>
      company.locations.map((location) => ({ ...location, timeInsert: company.regTime })),
    sysEmployeeUserListGet: (_, { company }): CompanyUser[] =>
      company.employees
        .filter(({ userId }) => userId)
        .map(({ userId, fullname }) => ({ id: userId, fullName: fullname })),
    roleListGet: () => ROLES.map(({ id, name }) => ({ id, name })),
  }),
};
