import type { Screen } from '../../navigation/screen';

/** Screens that any other may open. */
export const commonRoutes: Record<string, Screen> = {};

/** Pickers and viewers: they slide up over everything and draw their own header. */
export const modalRoutes: Record<string, Screen> = {};
