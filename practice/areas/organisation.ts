import type { Employee as EmployeeRecord } from '@vorund/korvo-hr-model/lib/records/employee';
import type { Grade } from '@vorund/korvo-hr-model/lib/records/grade';
import type { CompanyUser, WorkLocation } from '@vorund/korvo-hr-model/lib/records/system';
import type { basicApi, hrApi } from '@vorund/korvo-ws-api';
import { play, StreamedList } from '../play';
import { Refusal } from '../refusal';
import { type Company, type Employee, nameIn } from '../world/company';
import { now } from '../world/dates';
import { dicName } from '../world/dictionaries';
import { inAnotherOrder } from '../world/inAnotherOrder';
import { ROLES } from '../world/roles';
import { find } from '../world/versions';
import { datedRecords } from './datedRecords';
import { orgTree } from './orgTree';
import { unitManagers } from './unitManagers';

const employeeRecord = ({ orgs }: Company, employee: Employee): EmployeeRecord => ({
  pid: employee.pid,
  pno: employee.pno,
  fullname: employee.fullname,
  genderId: employee.genderId,
  orgId: employee.orgId,
  orgName: nameIn(orgs, employee.orgId),
  primaryEnoId: employee.enoId,
});

const findGrade = ({ grades }: Company, id: unknown) => find(grades, id, '职级');

/** How the company is made up, and who and what it has. */
export const organisation = {
  ...datedRecords,
  ...unitManagers,
  ...orgTree,
  ...play<typeof hrApi>({
    employeeListGet: (_, { company }) =>
      new StreamedList(company.employees.map((employee) => employeeRecord(company, employee))),
    employeeListGetWithUserId: (_, { company }): EmployeeRecord[] =>
      inAnotherOrder(company, company.employees)
        .filter(({ userId }) => userId)
        .map((employee) => ({ ...employeeRecord(company, employee), userId: employee.userId })),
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
