import { createNavigationContainerRef } from '@react-navigation/native';
import type { RouteName, Routes } from './routes';

/** Opens screens from outside any screen. */
export const navigation = createNavigationContainerRef<Routes>();

/** Leaves everything behind: from signing in to the tabs, and back. */
export function startAt(name: 'App' | 'LoginByPhoneNumber') {
  if (navigation.isReady()) navigation.reset({ index: 0, routes: [{ name: name as RouteName }] });
}
