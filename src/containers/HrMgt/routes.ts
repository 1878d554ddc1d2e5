import { employmentRoutes } from './Employment/routes';
import { organisationRoutes } from './Organisation/routes';

export const hrMgtRoutes = {
  ...employmentRoutes,
  ...organisationRoutes,
};
