import { screen } from '../../navigation/screen';
import { employmentRoutes } from './Employment/routes';
import { organisationRoutes } from './Organisation/routes';
import { peopleRoutes } from './People/routes';

export const hrMgtRoutes = {
  HrMgt: screen(() => require('./HrMgt')),
  ...peopleRoutes,
  ...employmentRoutes,
  ...organisationRoutes,
};
