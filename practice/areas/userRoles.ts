import type { basicApi, hrApi } from '@vorund/korvo-ws-api';
import { notify } from '../chat/notify';
import { play } from '../play';
import { Refusal } from '../refusal';
import type { Company, Employee } from '../world/company';
import { now } from '../world/dates';
import { ROLES, type Role } from '../world/roles';
import { withdrawRole } from '../world/sessions';

const isAssignment =
  (recordId: unknown) =>
  ({ recordId: known }: { recordId: string }) =>
    known === String(recordId);

/** When the roles were given that did not come with the employment. */
const givenOn = new WeakMap<Employee, Map<Role, string>>();

/** Each role of each person, under an id of its own. */
const assignmentsOf = ({ employees, regTime }: Company) =>
  employees.flatMap((employee) =>
    employee.roles.map((role) => ({
      employee,
      role,
      recordId: `${employee.pid}${role.id}`,
      dateFrom: givenOn.get(employee)?.get(role) ?? employee.since ?? regTime.slice(0, 10),
    })),
  );

/** Who may do what. */
export const userRoles = {
  ...play<typeof hrApi>({
    personUserGet: ({ pid }, { company }) => ({
      mobile: company.employees.find((employee) => employee.pid === String(pid))?.mobile,
    }),
  }),
  ...play<typeof basicApi>({
    sysUserRoleListGet: ({ pid }, { company }) =>
      assignmentsOf(company)
        .filter(({ employee }) => employee.pid === String(pid))
        .map(({ recordId, role, dateFrom }) => ({
          id: recordId,
          roleId: role.id,
          roleName: role.name,
          dateFrom,
        })),
    sysUserRoleAdd({ pid, roleId }, { company }) {
      const role = ROLES.find(({ id }) => id === Number(roleId));
      const employee = company.employees.find((one) => one.pid === String(pid));
      if (!role || !employee) throw new Refusal('角色不存在');
      employee.roles = [...employee.roles, role];
      givenOn.set(employee, new Map(givenOn.get(employee)).set(role, now().slice(0, 10)));
    },
    sysUserRoleDelete({ userRoleRecId }, { company }) {
      const found = assignmentsOf(company).find(isAssignment(userRoleRecId));
      if (!found) throw new Refusal('记录不存在或已被删除');
      const { employee, role } = found;
      employee.roles = employee.roles.filter((one) => one !== role);
      withdrawRole(company, employee, role);
      notify(employee, company, 'auth#sessionreload', {});
    },
  }),
};
