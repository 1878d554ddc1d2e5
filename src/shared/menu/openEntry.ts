import { openRoute } from '../../navigation/navigation';
import type { RouteName } from '../../navigation/routes';

interface Entry {
  title: string;
  /** Missing where only the desktop client has the feature. */
  route?: RouteName;
  params?: object;
}

export const openEntry = ({ title, route, params }: Entry) =>
  route ? openRoute(route, params) : openRoute('UseOnPC', { title });
