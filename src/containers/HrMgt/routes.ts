import { screen } from '../../navigation/screen';
import { employmentRoutes } from './Employment/routes';
import { organisationRoutes } from './Organisation/routes';
import { peopleRoutes } from './People/routes';
import { personRoutes } from './Person/routes';
import { profileRoutes } from './Profile/routes';

export const hrMgtRoutes = {
  HrMgt: screen(() => require('./HrMgt')),
  ...peopleRoutes,
  ...profileRoutes,
  ...personRoutes,
  ...employmentRoutes,
  ...organisationRoutes,
};
