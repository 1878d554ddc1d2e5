import { channelsRoutes } from '../containers/Channels/routes';
import { commonRoutes, modalRoutes } from '../containers/Common/routes';
import { expenseRoutes } from '../containers/Expense/routes';
import { hrRoutes } from '../containers/Hr/routes';
import { loginRoutes } from '../containers/Login/routes';
import { payrollRoutes } from '../containers/Payroll/routes';
import { selfEntryRoutes } from '../containers/SelfEntry/routes';
import { worksRoutes } from '../containers/Works/routes';

/** Everything behind the sign-in screen. */
export const screens = {
  ...loginRoutes,
  ...commonRoutes,
  ...channelsRoutes,
  ...worksRoutes,
  ...expenseRoutes,
  ...hrRoutes,
  ...payrollRoutes,
  ...selfEntryRoutes,
};
export const modals = modalRoutes;
export { Tabs } from './Tabs';
