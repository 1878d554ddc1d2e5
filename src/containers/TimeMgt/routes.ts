import type { Screen } from '../../navigation/screen';

export const timeMgtRoutes: Record<string, Screen> = {};
