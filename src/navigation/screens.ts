import { type ComponentType, lazy } from 'react';
import type { RouteName } from './routes';

// biome-ignore lint/suspicious/noExplicitAny: each screen types its own props by its route's name
type Screen = ComponentType<any>;

/** A screen's code is loaded when it is first opened, so a launch costs the same however many there are. */
const screen = (load: () => Promise<{ default: Screen }>) => lazy(load);

export const screens: Partial<Record<RouteName, Screen>> = {
  LoginByPhoneNumber: screen(() => import('../containers/Login/LoginByPhoneNumber')),
};
