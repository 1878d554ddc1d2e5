import type { Screen } from '../../navigation/screen';

export const myRoutes: Record<string, Screen> = {};
