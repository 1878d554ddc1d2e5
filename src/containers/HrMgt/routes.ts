import { organisationRoutes } from './Organisation/routes';

export const hrMgtRoutes = {
  ...organisationRoutes,
};
