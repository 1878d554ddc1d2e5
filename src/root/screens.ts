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
import type { GalleryParams } from '../navigation/params/gallery';
import type { ModalParams } from '../navigation/params/modals';
import type { PickerParams } from '../navigation/params/pickers';
import type { RouteName } from '../navigation/routes';
import type { Screen } from '../navigation/screen';
import { galleryModals, galleryRoutes } from './gallery';
import { startScreens } from './startScreens';

startScreens();

type ModalName = keyof (ModalParams & PickerParams);

/** What the navigator has itself, and what some builds leave out. */
type Elsewhere = 'App' | 'AuthLoading' | 'LoginByPhoneNumber' | keyof GalleryParams;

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
} satisfies Record<Exclude<RouteName, Elsewhere | ModalName>, Screen>;
export const modals = { ...modalRoutes, ...galleryModals } satisfies Record<ModalName, Screen>;
export { postLoginFlow } from '../session/afterLogin';
export { selectMyCompany } from '../session/selectCompany';
export { Tabs } from './Tabs';
