import { nameAt } from './names';
import { EMPLOYEE, type Role } from './roles';
import { DEPARTMENTS } from './staffing';

export interface Org {
  orgId: string;
  name: string;
  parentOrgId?: string;
}

/** A person and the employment that they have here. */
export interface Employee {
  pid: string;
  enoId: string;
  /** Empty once the person has left the company with their account. */
  userId: string;
  /** The number on the badge. */
  pno: string;
  fullname: string;
  genderId: string;
  mobile: string;
  orgId: string;
  jobName: string;
  roles: Role[];
}

export interface Company {
  id: string;
  name: string;
  regTime: string;
  regUserMobile: string;
  regionId: string;
  /** 1 once the company has set up its expenses. */
  completeExpenseInitSetup: 0 | 1;
  orgs: Org[];
  employees: Employee[];
  /** People who ask to join. */
  applications: { mobile: string; fullname: string }[];
}

export type Registration = Omit<Company, 'orgs' | 'employees' | 'applications'>;

/** A company with nothing but its name: its own topmost unit. */
export const foundCompany = (registration: Registration): Company => ({
  ...registration,
  orgs: [{ orgId: '100', name: registration.name }],
  employees: [],
  applications: [],
});

/** Fills a company with its departments and people. Those of a place `offset` further on have other names. */
export function staffCompany(company: Company, lastFour: string, offset = 0) {
  for (const { name, parent, staff } of DEPARTMENTS) {
    const parentOrg = company.orgs.find((org) => org.name === parent) ?? company.orgs[0];
    const org = { orgId: String(100 + company.orgs.length), name, parentOrgId: parentOrg.orgId };
    company.orgs.push(org);
    for (const [jobName, count] of Object.entries(staff)) {
      for (let i = 0; i < count; i++) {
        const place = offset + company.employees.length;
        hire(company, {
          ...nameAt(place),
          userId: `${20001 + place}${lastFour}`,
          mobile: `${1500000 + place * 37}${lastFour}`,
          orgId: org.orgId,
          jobName,
          roles: [EMPLOYEE],
        });
      }
    }
  }
}

export function hire(company: Company, person: Omit<Employee, 'pid' | 'enoId' | 'pno'>): Employee {
  const place = company.employees.length + 1;
  const employee = {
    ...person,
    pid: String(30000 + place),
    enoId: String(60000 + place),
    pno: `CH${String(place).padStart(4, '0')}`,
  };
  company.employees.push(employee);
  return employee;
}

export const orgNameOf = (company: Company, orgId: string) =>
  company.orgs.find((org) => org.orgId === orgId)?.name;

export const emailOf = ({ pno }: Employee) => `${pno.toLowerCase()}@chenghu.example`;
