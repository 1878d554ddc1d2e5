import { type Company, hire, type Named } from './company';
import { nameAt } from './names';
import { EMPLOYEE } from './roles';
import { DEPARTMENTS, GRADE_SERIES, JOBS, LOCATIONS } from './staffing';

const idOf = (list: Named[], name: string | undefined) => list.find((one) => one.name === name)?.id;

/** Some of those who work with their hands have never signed in. */
const hasNoAccount = (jobName: string, place: number) => jobName === '装配工' && place % 6 === 5;

/** Fills a company with departments, jobs and people. Companies that begin at other places have other people. */
export function staffCompany(company: Company, lastFour: string, firstPlace: number) {
  const { orgs, jobs, positions, grades, locations, newId } = company;
  for (const { letter, levels, series } of GRADE_SERIES) {
    for (let levelSeq = 1; levelSeq <= levels; levelSeq++) {
      grades.push({ id: newId(), name: letter + levelSeq, gradeSeriesId: series, levelSeq, maxSteps: 5 });
    }
  }
  for (const [name, grade] of Object.entries(JOBS)) {
    jobs.push({ id: newId(), name, gradeId: idOf(grades, grade) ?? '' });
  }
  for (const location of LOCATIONS) locations.push({ id: newId(), ...location });

  let place = firstPlace;
  for (const { name, parent, location, staff } of DEPARTMENTS) {
    const org = { id: newId(), name, parentId: idOf(orgs, parent) ?? orgs[0].id };
    orgs.push(org);
    const locationId = idOf(locations, location) ?? locations[0].id;
    for (const [jobName, count] of Object.entries(staff)) {
      const jobId = idOf(jobs, jobName) ?? '';
      const position = { id: newId(), name: name + jobName, orgId: org.id, jobId };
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
}
