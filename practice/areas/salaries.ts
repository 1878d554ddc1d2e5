import type { EnoSalary } from '@vorund/korvo-hr-model/lib/records/salary';
import type { hrApi } from '@vorund/korvo-ws-api';
import dayjs from 'dayjs';
import { play } from '../play';
import { Refusal } from '../refusal';
import { type Company, type Employee, nameIn } from '../world/company';
import { dicName } from '../world/dictionaries';

const salaries = new WeakMap<Employee, EnoSalary[]>();

const day = (offset = 0) => dayjs().add(offset, 'day').format('YYYY-MM-DD');

/** The newest first. Everybody with a grade has had a rise. */
function salariesOf(company: Company, enoId: unknown): EnoSalary[] {
  const employee = company.employees.find((one) => one.enoId === String(enoId));
  if (!employee) throw new Refusal('雇佣记录不存在或已被删除');
  const known = salaries.get(employee);
  if (known) return known;
  const gradeId = company.jobs.find(({ id }) => id === employee.jobId)?.gradeId;
  const salary = { gradeId, salaryBaseId: '2', objectTypeId: 'eno' as const, objectId: employee.enoId };
  const made: EnoSalary[] = !gradeId
    ? []
    : [
        { ...salary, id: company.newId(), step: 2, yearSalay: 126000, dateFrom: day(-200) },
        {
          ...salary,
          id: company.newId(),
          step: 1,
          yearSalay: 108000,
          dateFrom: day(-600),
          dateTo: day(-201),
        },
      ];
  salaries.set(employee, made);
  return made;
}

const readSalaries = (company: Company, enoId: unknown) =>
  salariesOf(company, enoId).map((salary) => ({
    ...salary,
    gradeName: nameIn(company.grades, salary.gradeId),
    salaryBaseName: dicName('dic_salary_base', salary.salaryBaseId),
  }));

export function salaryNow(company: Company, { enoId }: Employee) {
  const { gradeName, step, salaryBaseName } =
    readSalaries(company, enoId).find(({ dateTo }) => !dateTo) ?? {};
  return { gradeName, step, salaryBaseName };
}

/** The salaries that people were granted, by date. */
export const salaryRecords = play<typeof hrApi>({
  hrObjectSalaryListGet: ({ objectId }, { company }) => readSalaries(company, objectId),
  hrObjectSalaryAdd: ({ salary }, { company }) =>
    void salariesOf(company, salary.objectId).unshift({ ...salary, id: company.newId(), dateFrom: day() }),
  hrObjectSalaryUpdate({ salary }, { company }) {
    const versions = salariesOf(company, salary.objectId);
    versions[versions.findIndex(({ id }) => id === salary.id)] = salary;
  },
  hrObjectSalaryChange({ salary }, { company }) {
    const versions = salariesOf(company, salary.objectId);
    versions[0].dateTo = day(-1);
    versions.unshift({ ...salary, id: company.newId(), dateFrom: day() });
  },
  hrObjectSalaryChangeBack({ objectId }, { company }) {
    const versions = salariesOf(company, objectId);
    if (versions.length < 2) throw new Refusal('没有可以撤销的变更');
    versions.shift();
    versions[0].dateTo = undefined;
  },
});
