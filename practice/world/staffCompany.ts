import { type Company, hire, type Named } from './company';
import { nameAt } from './names';
import { EMPLOYEE, HR_OFFICER } from './roles';
import { BRANCH_UNITS, BRANCHES, DEPARTMENTS, FORMER_NAMES, GRADE_SERIES, JOBS, LOCATIONS } from './staffing';
import { changeFrom } from './versions';

const idOf = (list: Named[], name: string | undefined) => list.find((one) => one.name === name)?.id;

/** Some of those who work with their hands have never signed in. */
const hasNoAccount = (jobName: string, place: number) => jobName === '装配工' && place % 6 === 5;

/** M5 and M4 are the top, M1 the first level of management. */
const MANAGER_LEVELS: Record<string, string> = { M5: '1', M4: '1', M3: '2', M2: '2', M1: '3' };

const codeAt = (letter: string, list: Named[]) => letter + String(list.length + 1).padStart(3, '0');

/** Fills a company with departments, jobs and people. Companies that begin at other places have other people. */
export function staffCompany(company: Company, lastFour: string, firstPlace: number) {
  const { orgs, jobs, positions, grades, locations, newId } = company;
  for (const { letter, levels, series } of GRADE_SERIES) {
    for (let levelSeq = 1; levelSeq <= levels; levelSeq++) {
      grades.push({ id: newId(), name: letter + levelSeq, gradeSeriesId: series, levelSeq, maxSteps: 5 });
    }
  }
  for (const [name, grade] of Object.entries(JOBS)) {
    const managerLevelId = MANAGER_LEVELS[grade];
    jobs.push({ id: newId(), name, code: codeAt('J', jobs), gradeId: idOf(grades, grade), managerLevelId });
  }
  for (const location of LOCATIONS) locations.push({ id: newId(), ...location });

  let place = firstPlace;
  for (const { name, short, parent, location, staff } of DEPARTMENTS) {
    const parentId = idOf(orgs, parent) ?? orgs[0].id;
    const org = { id: newId(), name, nameShort: short, code: codeAt('D', orgs), parentId };
    orgs.push(org);
    const locationId = idOf(locations, location) ?? locations[0].id;
    for (const [jobName, count] of Object.entries(staff)) {
      const jobId = idOf(jobs, jobName) ?? '';
      const position = {
        id: newId(),
        name: name + jobName,
        nameShort: jobName.slice(0, 2),
        code: codeAt('P', positions),
        orgId: org.id,
        jobId,
      };
      positions.push(position);
      for (let i = 0; i < count; i++, place++) {
        hire(company, {
          ...nameAt(place),
          userId: hasNoAccount(jobName, i) ? '' : `${20001 + place}${lastFour}`,
          mobile: `${1500000 + place * 37}${lastFour}`,
          orgId: org.id,
          jobId,
          posId: position.id,
          locationId,
          roles: [EMPLOYEE],
        });
      }
    }
  }
  for (const record of [...orgs, ...jobs]) {
    const { name } = record;
    if (!FORMER_NAMES[name]) continue;
    const [former, changed] = FORMER_NAMES[name];
    record.name = former;
    changeFrom(company, record, { name }, changed);
  }
}

/** Gives a company some 300 units. */
export function openBranches({ orgs, newId }: Company) {
  const open = (name: string, parentId: string) => {
    const org = { id: newId(), name, nameShort: name.slice(0, 2), code: codeAt('D', orgs), parentId };
    orgs.push(org);
    return org.id;
  };
  for (const [region, cities] of Object.entries(BRANCHES)) {
    const regionId = open(region, orgs[0].id);
    for (const city of cities.split(' ')) {
      const cityId = open(`${city}分公司`, regionId);
      for (const unit of BRANCH_UNITS) open(city + unit, cityId);
    }
  }
}

const GROUP_BEGINS_AT = 9_000;
const MANY = 5000;

/** Fills a company with thousands of people in its branches. The first keeps the records. */
export function staffGroup(company: Company, mobile: string) {
  const lastFour = mobile.slice(-4);
  staffCompany(company, lastFour, GROUP_BEGINS_AT);
  openBranches(company);
  const { orgs, jobs, locations, employees } = company;
  for (let place = employees.length; place < MANY; place++) {
    hire(company, {
      ...nameAt(place),
      userId: '',
      mobile: `${1600000 + place}${lastFour}`,
      orgId: orgs[1 + (place % (orgs.length - 1))].id,
      jobId: jobs[place % jobs.length].id,
      locationId: locations[place % locations.length].id,
      roles: [EMPLOYEE],
    });
  }
  Object.assign(employees[0], { mobile, roles: [HR_OFFICER] });
}
