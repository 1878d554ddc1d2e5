import type { Id } from '@vorund/korvo-util';
import { isSameId } from '../../../helpers/idString';

/** The role that everybody has. */
const EMPLOYEE = '2';

export const rolesShown = <R extends { roleId?: Id }>(roles: R[]) =>
  roles.filter(({ roleId }) => !isSameId(roleId, EMPLOYEE));
