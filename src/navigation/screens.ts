import { channelsRoutes } from '../containers/Channels/routes';
import { commonRoutes, modalRoutes } from '../containers/Common/routes';
import { loginRoutes } from '../containers/Login/routes';
import { worksRoutes } from '../containers/Works/routes';

/** Everything behind the sign-in screen. */
export const screens = { ...loginRoutes, ...commonRoutes, ...channelsRoutes, ...worksRoutes };
export const modals = modalRoutes;
export { Tabs } from './Tabs';
