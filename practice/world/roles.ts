import type { Session } from '@vorund/korvo-basic-model/lib/records/session';

export interface Role {
  id: number;
  name: string;
  code: string;
  products: NonNullable<Session['availableProducts']>[number]['productId'][];
}

/** The client knows the administrator by the id 1. */
export const ADMINISTRATOR: Role = {
  id: 1,
  name: '系统管理员',
  code: 'ADMIN',
  products: ['PERSON', 'PAYROLL', 'EXPENSE', 'TIME'],
};
export const EMPLOYEE: Role = { id: 2, name: '员工', code: 'EMPLOYEE', products: [] };
export const MANAGER: Role = { id: 3, name: '部门经理', code: 'MANAGER', products: [] };
export const HR_OFFICER: Role = { id: 4, name: '人事专员', code: 'HR', products: ['PERSON', 'TIME'] };

export const ROLES = [ADMINISTRATOR, EMPLOYEE, MANAGER, HR_OFFICER];
