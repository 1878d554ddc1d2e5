import { channelsRoutes } from '../containers/Channels/routes';
import { commonRoutes, modalRoutes } from '../containers/Common/routes';
import { expenseRoutes } from '../containers/Expense/routes';
import { hrMgtRoutes } from '../containers/HrMgt/routes';
import { loginRoutes } from '../containers/Login/routes';
import { myRoutes } from '../containers/My/routes';
import { payrollMgtRoutes } from '../containers/PayrollMgt/routes';
import { deductionRoutes } from '../containers/SelfEntry/Deductions/routes';
import { selfEntryRoutes } from '../containers/SelfEntry/routes';
import { timeMgtRoutes } from '../containers/TimeMgt/routes';
import { worksRoutes } from '../containers/Works/routes';
import { galleryModals, galleryRoutes } from './gallery';
import { startScreens } from './startScreens';

startScreens();

/** Everything behind the sign-in screen. */
export const screens = {
  ...loginRoutes,
  ...commonRoutes,
  ...channelsRoutes,
  ...worksRoutes,
  ...expenseRoutes,
  ...myRoutes,
  ...selfEntryRoutes,
  ...deductionRoutes,
  ...hrMgtRoutes,
  ...timeMgtRoutes,
  ...payrollMgtRoutes,
  ...galleryRoutes,
};
export const modals = { ...modalRoutes, ...galleryModals };
export { postLoginFlow } from '../session/afterLogin';
export { selectMyCompany } from '../session/selectCompany';
export { Tabs } from './Tabs';
