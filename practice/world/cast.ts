import { PEOPLE, type Person } from '../people';
import type { Company } from './company';
import { ADMINISTRATOR, EMPLOYEE, HR_OFFICER, MANAGER, type Role } from './roles';

type Seat = [company: Company, department: string, job: string, roles: Role[]];

/** Gives the people of the sign-in list their jobs and their numbers. */
export function seatCast([main, sister]: Company[], lastFour: string) {
  const seat = (person: Person, ...seats: Seat[]) => {
    const [{ userId, fullname, genderId }] = seats.map(employeeAt);
    for (const place of seats) {
      const mobile = PEOPLE[person].head + lastFour;
      Object.assign(employeeAt(place), { userId, fullname, genderId, mobile, roles: place[3] });
    }
  };
  seat('employee', [main, '平台开发部', '软件工程师', [EMPLOYEE]]);
  seat('manager', [main, '平台开发部', '部门经理', [MANAGER]]);
  seat('administrator', [main, '人力资源部', '人力资源总监', [ADMINISTRATOR]]);
  seat(
    'several',
    [main, '移动开发部', '部门经理', [MANAGER, EMPLOYEE]],
    [sister, '人力资源部', '人力资源总监', [HR_OFFICER, EMPLOYEE]],
  );
  seat('invited', [main, '平台开发部', '测试工程师', [EMPLOYEE]]);
}

function employeeAt([{ positions, employees }, department, job]: Seat) {
  const position = positions.find(({ name }) => name === department + job);
  const employee = employees.find(({ posId }) => posId === position?.id);
  if (!employee) throw new Error(`${department} has no ${job}`);
  return employee;
}
