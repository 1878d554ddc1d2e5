import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';

/** Holds every screen. `navigation/navigation.ts` knows their routes. */
export const container = createNavigationContainerRef<ParamListBase>();

/** Names the screen in sight. Each one that is opened has a key of its own, also of the same route. */
export const keyInSight = () => container.current?.getCurrentRoute()?.key;

/** Gives what tells later whether the person is still on this screen: nothing should open over another one. */
export function noteScreen() {
  const key = keyInSight();
  return () => keyInSight() === key;
}
