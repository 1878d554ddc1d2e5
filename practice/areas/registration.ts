import type { hrApi } from '@vorund/korvo-ws-api';
import { play } from '../play';
import { Refusal } from '../refusal';
import { hire } from '../world/company';
import { beginEmployment } from '../world/employmentFile';
import { beginFile } from '../world/personFile';
import { EMPLOYEE } from '../world/roles';
import { joinUsualHours } from '../world/workGroups';
import { userOf } from '../world/worlds';

const answer = (retCode: number, description = '') => ({ retCode, description });

/** Registers newcomers, who can sign in from then on. A name that somebody in the company has already must be confirmed. */
export const registration = play<typeof hrApi>({
  employeeSimpleRegister({ form }, { company, user }) {
    const { name: fullname, genderId, mobile, orgId, employDate, ignoreSuspect } = form;
    const { employees, orgs } = company;
    if (employees.some((one) => one.mobile === mobile)) return answer(-7);
    if (!ignoreSuspect && employees.some((one) => one.fullname === fullname))
      return answer(-1, `已有名为${fullname}的员工`);
    const newcomer = hire(company, {
      userId: '',
      fullname,
      genderId: String(genderId),
      mobile,
      roles: [EMPLOYEE],
      since: String(employDate).slice(0, 10),
      orgId: orgs.find(({ id }) => id === String(orgId))?.id ?? orgs[0].id,
    });
    newcomer.userId = userOf(mobile, user.world).userId;
    beginFile(company, newcomer, employDate, form);
    beginEmployment(company, newcomer, employDate);
    joinUsualHours(company, newcomer);
    return answer(1);
  },
  personPnoUpdate({ pid, pno }, { company: { employees } }) {
    const employee = employees.find((one) => one.pid === String(pid));
    if (!employee || employees.some((one) => one !== employee && one.pno === pno))
      throw new Refusal('该工号已被使用');
    employee.pno = pno;
  },
});
