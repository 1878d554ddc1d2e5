import { idString } from '../../../helpers/idString';

/** The role that everybody has. */
const EMPLOYEE = '2';

export const rolesShown = <R extends { roleId?: unknown }>(roles: R[]) =>
  roles.filter(({ roleId }) => idString(roleId) !== EMPLOYEE);
