import type { NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { container, noteScreen } from '../components/inSight';
import type { RouteName, Routes } from './routes';

export { noteScreen };

/** Opens screens from outside any screen. */
export const navigation = container as NavigationContainerRefWithCurrent<Routes>;

/** For a route that is only known when it is pressed. Its params are checked where it is named. */
export const openRoute = (name: RouteName, params?: object) =>
  navigation.navigate(...([name, params] as never));

/** Leaves everything behind: from signing in to the tabs, and back. The tabs open at the first unless one is named. */
export function startAt(name: 'App' | 'LoginByPhoneNumber', tab?: 'My') {
  const params = tab && { screen: tab };
  if (navigation.isReady()) navigation.reset({ index: 0, routes: [{ name: name as RouteName, params }] });
}

/** The screen in sight stays, without a way back into the tabs below it. */
export function leaveTabs() {
  const [first, ...others] = navigation.getRootState()?.routes ?? [];
  const top = others.at(-1);
  if (first?.name !== 'App' || !top) return;
  const { key, name, params } = top;
  navigation.reset({ index: 0, routes: [{ key, name: name as RouteName, params }] });
}
