import { screen } from '../../navigation/screen';

export const loginRoutes = {
  LoginByPhoneNumber: screen(() => import('./LoginByPhoneNumber')),
};
